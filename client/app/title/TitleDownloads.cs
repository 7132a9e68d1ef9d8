/*
 * Clears out downloaded folders that the tables mark for deletion, and lists the files to fetch
 * ahead of the Town. The list is joined from several sources, each of which yields nothing when
 * its entity or row is missing, so it can be asked for at any stage of the player's data.
 */
namespace Pellox.Title;

/// <summary>What the title throws away and fetches before the player enters the Town.</summary>
public static class TitleDownloads
{
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>Deletes the folders that the game data has condemned since the last time.</summary>
    public static void ClearDlcIfNeeded()
    {
        var clearedAt = ServerDateTime.ParseOrDefault(Settings.GetString(PlayerPrefsKeys.ClearDlcTriggerDate));
        // Strictly later only: if the saved mark is day 5, triggers of days 3 and 5 are skipped
        // and one of day 8 is due, after which 8 is the new mark.
        var due = Array.FindAll(Tables.ClearDlcTrigger, trigger => trigger.ClearTriggerAt > clearedAt);
        foreach (var trigger in due)
            Indexer.ClearDlcRawDirectory(trigger.Path);
        // The mark moves only after the deletions, so a run broken off before this repeats them.
        // With nothing due it stays as it is, and Max is not asked about an empty array.
        if (due.Length > 0)
            Settings.SetString(PlayerPrefsKeys.ClearDlcTriggerDate, due.Max(trigger => trigger.ClearTriggerAt).ToISOString());
    }

    /// <summary>The missing files that the Town will show at once to this player.</summary>
    public static DownloadInformation[] GetOtherDownloadInformation() =>
        [.. Stills().Concat(LoginBonusBackgrounds()).Concat(Skins()).Concat(HomeMovies()).Concat(MultiPvpMap()).Distinct()];

    static IEnumerable<DownloadInformation> Stills() => (EntityRepository.GetOrNull<ArchiveEntity>()?.Stills ?? [])
        .SelectMany(still => ItemType.still.ToDownloadInfoList(still.photo_id));

    static IEnumerable<DownloadInformation> LoginBonusBackgrounds() =>
        (EntityRepository.GetOrNull<LoginBonusEntity>()?.GetCampaignResourceIds() ?? [])
        .SelectMany(id => RawFiles(ResourcePaths.Format(PathType.CampaignLoginBonusBackground, id, Locale.Current.LanguageShort)));

    /// <summary>
    /// The pattern also drops units whose row is null, which is what allows the row!.Id below.
    /// </summary>
    static IEnumerable<DownloadInformation> Skins() => (EntityRepository.GetOrNull<PlayerUnitEntity>()?.SubUnits ?? [])
        .Select(unit => unit.Unit).Where(row => row is { HasSkin: true })
        .SelectMany(row => ItemType.sub_unit_fragment.ToDownloadInfoList(row!.Id));

    /// <summary>
    /// Stories on standby count as well as running ones. Two stories may name the same movie; the
    /// repeats are left to Distinct.
    /// </summary>
    static IEnumerable<DownloadInformation> HomeMovies() => Tables.EventAdv.Where(story => story.IsWithin || story.IsStandby)
        .SelectMany(story => Tables.HomeMovie.Where(movie => movie.Id == story.HomeMovieId))
        .SelectMany(movie => RawFiles(movie.Path));

    /// <summary>
    /// A map needs the entity, an id above 0 and a row in the table; if any is lacking, the list is
    /// empty.
    /// </summary>
    static DownloadInformation[] MultiPvpMap() =>
        EntityRepository.GetOrNull<MultiPvpEntity>() is { MapId: > 0 } round && Tables.MultiPvpMap.FirstOrDefault(round.MapId) is { } map
            ? Indexer.GetDownloadInfoList(ResourcePaths.Format(PathType.MultiPvpMapImage, map.ResourceId), AssetType.AssetInBundle)
            : [];

    static DownloadInformation[] RawFiles(string path) => Indexer.GetDownloadInfoList(path, AssetType.RawAsset);
}
