/*
 * Builds the thumbnail path from ThumbnailId, not from the row's Id.
 */
namespace MasterData;

public sealed partial class FlowerStandLevelData
{
    public string ThumbnailPath => ResourcePaths.Format(PathType.FlowerStandThumbnail, ThumbnailId);
}
