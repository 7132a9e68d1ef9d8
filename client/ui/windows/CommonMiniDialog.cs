namespace Pellox.Common;

/// <summary>A small panel within a screen, which its owner shows and hides.</summary>
public class CommonMiniDialog : Component
{
    public CommonPushButton okButton = null!;
    public CommonPushButton? closeButton;

    public CommonPushButton OkButton => okButton;
    public CommonPushButton? CloseButton => closeButton;
}
