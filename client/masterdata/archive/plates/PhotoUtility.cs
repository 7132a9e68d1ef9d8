/*
 * Decides by type alone whether a photo is a special still.
 */
namespace MasterData;

public static class PhotoUtility
{
    public static bool IsSpecialStillGroup(PhotoType photoType) => photoType == PhotoType.Special;
}
