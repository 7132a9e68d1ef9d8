/*
 * Wraps one display record from the server as either a picture or a movie, so that a stage can
 * handle both through the same interface. The properties read the record at each access and hold
 * no copy of their own.
 */
namespace Korvane.Town.Gacha;

/// <summary>One of the things that take turns on a gacha's stage.</summary>
public interface IGachaBackgroundDisplay
{
    GachaBackgroundDisplayType BackgroundType { get; }

    /// <summary>The name of the picture in front.</summary>
    string ResourceId { get; }
}

public sealed class ImageGachaBackgroundDisplay(GachaBackgroundDisplayInfo info) : IGachaBackgroundDisplay
{
    public GachaBackgroundDisplayType BackgroundType => GachaBackgroundDisplayType.image;
    public string ResourceId => info.display_id;
    public string BgResourceId => info.bg_image_id;
    public int[] RecommendGuideIds => info.recommend_guide_ids;
    public string BonusImageId => info.bonus_image_id;
    public int SkeletonUnitId => info.skeleton_unit_id;
}

public sealed class MovieGachaBackgroundDisplay(GachaBackgroundDisplayInfo info) : IGachaBackgroundDisplay
{
    public GachaBackgroundDisplayType BackgroundType => GachaBackgroundDisplayType.video;
    public string ResourceId => info.display_id;
    /// <summary>
    /// Both kinds share one record field: bg_image_id names a background picture for an image, but
    /// serves as the movie's path here.
    /// </summary>
    public string MoviePath => info.bg_image_id;
}
