namespace Korvane;

/// <summary>Remembers, on the device, what of the Scrapbook is no longer new, and answers every question about its badges.</summary>
public static class ArchiveBadgeManager
{
    static readonly PrefsRecord<BadgeInfoList> Stills = new(() => PlayerPrefsKeys.ArchiveStillBadgeInfoList);
    static readonly PrefsRecord<BadgeInfoList> Movies = new(() => PlayerPrefsKeys.ArchiveMovieBadgeInfoList);
    static readonly PrefsRecord<CharacterContentCountList> Counts = new(() => PlayerPrefsKeys.ArchiveCharacterContentCountList);

    static ArchiveEntity? Archive => EntityRepository.GetOrNull<ArchiveEntity>();

    public static bool HasSeenMovie(int movieId) => Movies.Value.infoList.Contains(movieId);

    /// <summary>The still has not been looked at.</summary>
    public static bool IsStillBadgeInfoList(int stillId) => !Stills.Value.infoList.Contains(stillId);

    public static bool IsNewStillBadgeInfoList(PhotoType type, int characterId) =>
        Owned(type, characterId).Any(still => IsStillBadgeInfoList(still.Id));

    /// <summary>The character has gained stills since theirs were last opened, or a Friendship is ready for its next rank.</summary>
    public static bool IsCharacterBadge(int characterId) => HasNews(characterId, Owned(PhotoType.Unit, characterId).Length);

    /// <summary>The same for anybody in the troupe. It is asked after every show, so the stills are gone through only once.</summary>
    public static bool IsAnyCharacterBadge()
    {
        var stills = (Archive?.GetPossessionOgStillsAll() ?? []).CountBy(still => still.Character!.Id).ToDictionary();
        var troupe = EntityRepository.GetOrNull<PlayerUnitEntity>()?.SubUnits.Select(unit => unit.character.character_id) ?? [];
        return troupe.Distinct().Any(id => HasNews(id, stills.GetValueOrDefault(id)));
    }

    public static bool IsSpecialBadge() => Settings.GetInt(PlayerPrefsKeys.ArchiveSpecialBadge, 0) < Owned(PhotoType.Special, 0).Length;

    public static void AddStillId(int stillId) => Add(Stills, stillId);

    public static void AddMovieId(int movieId) => Add(Movies, movieId);

    public static void UpdateSpecialBadge()
    {
        Settings.SetInt(PlayerPrefsKeys.ArchiveSpecialBadge, Owned(PhotoType.Special, 0).Length);
        Settings.Save();
        UpdateGlobalBadge();
    }

    public static void UpdateCharacterContentCountBadge(int characterId)
    {
        var count = new CharacterContentCount { characterId = characterId, contentCount = Owned(PhotoType.Unit, characterId).Length };
        Counts.Value.countList.ReplaceOrAdd(count, entry => entry.characterId);
        Counts.Save();
        UpdateGlobalBadge();
    }

    public static void UpdateGlobalBadge() => Broker.Default.Publish(new ShowBadgeForArchive(IsAnyCharacterBadge() || IsSpecialBadge()));

    /// <summary>Keeps the badge of the Scrapbook's door up to date, for as long as the owner lives.</summary>
    public static void FollowFor(Component owner)
    {
        TakeStock();
        Follow<UpdateArchiveContentMessage>();
        Follow<UpdateArchiveCharacterRankMessage>();
        Follow<UpdateArchiveCharacterConditionStatusMessage>();
        Follow<UnitOpenedMessage>();
        UpdateGlobalBadge();

        void Follow<T>() => Broker.Default.Subscribe<T>(_ => UpdateGlobalBadge()).AddTo(owner);
    }

    // A troupe that comes to this device with its plates has not just gained them.
    static void TakeStock()
    {
        if (Archive is null || Settings.HasKey(PlayerPrefsKeys.ArchiveCharacterContentCountList))
            return;
        Counts.Value.countList = [.. Archive.GetPossessionOgStillsAll().CountBy(still => still.Character!.Id)
            .Select(owned => new CharacterContentCount { characterId = owned.Key, contentCount = owned.Value })];
        Counts.Save();
    }

    static bool HasNews(int characterId, int stills) => Archive?.GetCharacterRank(characterId) is { } rank
        && ((Counts.Value.countList.Find(entry => entry.characterId == characterId)?.contentCount ?? 0) < stills || rank.HasRankUp);

    static PhotoData[] Owned(PhotoType type, int characterId) => Archive?.GetPossessionStills(type, characterId) ?? [];

    static void Add(PrefsRecord<BadgeInfoList> record, int id)
    {
        if (record.Value.infoList.Contains(id))
            return;
        record.Value.infoList.Add(id);
        record.Save();
    }

    sealed class BadgeInfoList
    {
        public List<int> infoList = [];
    }

    sealed class CharacterContentCountList
    {
        public List<CharacterContentCount> countList = [];
    }

    sealed class CharacterContentCount
    {
        public int characterId;
        public int contentCount;
    }
}
