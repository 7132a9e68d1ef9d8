namespace Pellox.Common;

/// <summary>The parts of one entry in a list of movies, for its owner to fill.</summary>
public sealed class MovieThumbnail : Component
{
    public CommonPushButton PlayButton { get; set; } = null!;
    public CommonBadge Badge { get; set; } = null!;
    public Node PlayIconObject { get; set; } = null!;
    public UITextureLoader Thumbnail { get; set; } = null!;

    /// <summary>Stands in while there is no picture.</summary>
    public Node NowPrintingThumbnailObject { get; set; } = null!;

    public Text TitleText { get; set; } = null!;
}
