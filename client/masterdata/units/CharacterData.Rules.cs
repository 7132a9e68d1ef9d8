/*
 * Derives a character's release, region and display state from its row, and finds its default
 * gallery unit and avatars. The time checks run on each read, while the lookups are cached.
 */
namespace MasterData;

public sealed partial class CharacterData
{
    public bool HasBirthdate => !Birthdate.IsDefault();

    public DateTimeOffset MoveToServerTimeBirthdate => ServerDateTime.MoveToServerTimeZone(Birthdate);

    public bool IsOpenArchive => ServerDateTime.IsValidStartAt(OpenArchiveAt);

    public bool IsEnabledRegion => LimitedRegion.IsEnabledRegion();

    public bool IsValidArchiveRegion => IsOpenArchive && IsEnabledRegion;

    /// <summary>
    /// The strictest of three nested checks: the archive must be open, the region enabled and the
    /// character not excluded.
    /// </summary>
    public bool IsValidDownloadDisplay => IsValidArchiveRegion && !IsExcludeFromDownloadDisplay;

    /// <summary>Whether any avatar of the character has been released.</summary>
    public bool IsValid => Avatars.Any(avatar => avatar.IsValid);

    public SubUnitData? DefaultGalleryUnit =>
        field ??= Tables.Gallery.Where(row => row.IsDefault).RequiredWith(row => row.SubUnit?.CharacterId, Id)?.SubUnit;

    /// <summary>
    /// A character has no direct link to avatars, so they are matched through the unit that each
    /// one belongs to.
    /// </summary>
    SubUnitAvatarData[] Avatars => field ??= Tables.SubUnitAvatar.AllWith(avatar => avatar.WearableSubUnit?.CharacterId, Id);
}
