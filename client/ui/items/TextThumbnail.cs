namespace Pellox.Common;

/// <summary>Something with a title that can be played.</summary>
public sealed class TextThumbnail : Component
{
    public CommonPushButton playButton = null!;
    public CommonBadge badge = null!;
    public Text titleText = null!;

    public CommonPushButton PlayButton => playButton;
    public CommonBadge Badge => badge;
    public Text TitleText => titleText;
}
