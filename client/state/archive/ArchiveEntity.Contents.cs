/*
 * Answers which stills, voices and movies the player owns, and takes in those that arrive as
 * items. The queries start from the master data and keep valid rows whose id is in an owned list,
 * so an owned id without a master row never shows up in them. New content goes through Add, which
 * changes the list before it tells the broker, so that a listener counting again finds the new
 * entry.
 */
namespace Korvane.Network.Entities;

public partial class ArchiveEntity
{
    // Stands for every character where a query takes one.
    const int AnyCharacter = 0;

    readonly List<PlayerPhoto> stills;
    readonly List<PlayerVoice> voices;
    readonly List<PlayerMovie> movies;

    public IReadOnlyList<PlayerPhoto> Stills => stills;

    IEnumerable<PhotoData> OwnedStills => MasterDataManager.Current.Photo.Where(photo => photo.IsValid && IsPossessionStill(photo.Id));

    public bool IsPossessionStill(int photoId) => stills.Exists(still => still.photo_id == photoId);

    public bool IsPossessionVoice(int voiceId) => voices.Exists(voice => voice.voice_id == voiceId);

    public bool IsPossessionMovie(int movieId) => movies.Exists(movie => movie.movie_id == movieId);

    /// <summary>Special stills belong to no character, so the character only narrows those of units.</summary>
    public PhotoData[] GetPossessionStills(PhotoType type, int characterId) =>
        [.. OwnedStills.Where(photo => photo.PhotoType == type && (type != PhotoType.Unit || (photo.Character?.Id ?? 0) == characterId))];

    /// <summary>The stills in which the character appears at all.</summary>
    public PhotoData[] GetPossessionStillsAll(int characterId)
    {
        var appearances = MasterDataManager.Current.PhotoRelatedCharacter.AllWith(row => row.CharacterId, characterId);
        // A still counts through its related-character rows, even when its own Character is
        // somebody else; for AnyCharacter those rows are not consulted.
        return [.. OwnedStills.Where(photo => characterId == AnyCharacter || appearances.Any(row => row.PhotoId == photo.Id))];
    }

    /// <summary>
    /// Callers group these by Character!.Id, which relies on the null check here.
    /// </summary>
    public PhotoData[] GetPossessionOgStillsAll() =>
        [.. OwnedStills.Where(photo => photo is { PhotoType: PhotoType.Unit, Character: not null })];

    /// <summary>
    /// False for isSettableHome lifts that filter; it does not leave out the movies that can be
    /// set.
    /// </summary>
    public MovieData[] GetPossessionMoviesAll(int characterId, bool isSettableHome) =>
    [
        .. MasterDataManager.Current.Movie
            .Where(movie => movie.IsValid && IsPossessionMovie(movie.Id))
            .Where(movie => (characterId == AnyCharacter || movie.TargetId == characterId) && (!isSettableHome || movie.IsSettableHome)),
    ];

    public MovieData[] GetSettableHomeMovies() => GetPossessionMoviesAll(AnyCharacter, isSettableHome: true);

    public VoiceData[] GetPossessionVoices(int characterId) =>
    [
        .. MasterDataManager.Current.Voice
            .Where(voice => voice.CharacterId == characterId && voice.IsValid && IsPossessionVoice(voice.Id)),
    ];

    /// <summary>
    /// The default of -1 turns the badge on even with no movies while nothing is stored (-1 &lt;
    /// 0). With 3 stored, it takes a fourth movie.
    /// </summary>
    public bool IsHomeBadgeOn() => Settings.GetInt(PlayerPrefsKeys.HomeChangeButtonBadge, -1) < GetSettableHomeMovies().Length;

    public void ReceivedPresentItemStill(ItemUpdatedItem item)
    {
        // A still that is already owned keeps its first record, and no message goes out.
        if (!IsPossessionStill(item.id))
            Add(stills, new() { photo_id = item.id, inserted_at = item.inserted_at });
    }

    public void ReceivedPresentItemVoice(ItemUpdatedItem item)
    {
        if (!IsPossessionVoice(item.id))
            Add(voices, new() { voice_id = item.id, inserted_at = item.inserted_at });
    }

    public void ReceivedPresentItemMovie(ItemUpdatedItem item)
    {
        if (IsPossessionMovie(item.id))
            return;
        Add(movies, new() { movie_id = item.id, inserted_at = item.inserted_at });
        // Comes after Add, because IsHomeBadgeOn counts the owned movies, this one included.
        Broker.Default.Publish(new ShowBadgeForHome(IsHomeBadgeOn()));
    }

    static void Add<T>(List<T> owned, T content)
    {
        owned.Add(content);
        Broker.Default.Publish(new UpdateArchiveContentMessage());
    }
}
