/*
 * Tells whether a photo has started and which character it belongs to.
 */
namespace MasterData;

public sealed partial class PhotoData
{
    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    /// <summary>
    /// Takes one relation only; null without any.
    /// </summary>
    public CharacterData? Character => field ??= Tables.PhotoRelatedCharacter.FirstWith(row => row.PhotoId, Id) is { } relation
        ? Tables.Character.FirstOrDefaultWithErrorLog(relation.CharacterId)
        : null;
}
