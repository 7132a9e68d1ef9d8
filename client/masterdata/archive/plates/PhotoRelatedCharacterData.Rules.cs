/*
 * Tests whether this row links the given photo and character.
 */
namespace MasterData;

public sealed partial class PhotoRelatedCharacterData
{
    public bool IsRelated(int photoId, int characterId) => PhotoId == photoId && CharacterId == characterId;
}
