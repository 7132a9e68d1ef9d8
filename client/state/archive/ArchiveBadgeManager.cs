namespace Korvane;

/// <summary>Remembers, on the device, which movies are no longer new to the player.</summary>
public static class ArchiveBadgeManager
{
    static readonly PrefsRecord<BadgeInfoList> Movies = new(() => PlayerPrefsKeys.ArchiveMovieBadgeInfoList);

    static ArchiveBadgeManager() => MainLoop.Resetting += Movies.Forget;

    public static bool HasSeenMovie(int movieId) => Movies.Value.infoList.Contains(movieId);

    /// <summary>A friendship of that character is ready for its next rank.</summary>
    public static bool IsCharacterBadge(int characterId) =>
        EntityRepository.GetOrNull<ArchiveEntity>()?.GetCharacterRank(characterId) is { HasRankUp: true };

    public static void AddMovieId(int movieId)
    {
        if (HasSeenMovie(movieId))
            return;
        Movies.Value.infoList.Add(movieId);
        Movies.Save();
    }

    sealed class BadgeInfoList
    {
        public List<int> infoList = [];
    }
}
