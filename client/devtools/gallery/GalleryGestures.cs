/*
 * Listens to a pinch and a drag detector, writes down the last gesture heard, and resizes the
 * picture's parent on a pinch.
 */
namespace Pellox.Development;

/// <summary>Zooms a picture by the gestures over it, and says which it has heard.</summary>
public sealed class GalleryGestures : Component
{
    const float Narrowest = 600, Widest = 2000;

    public Image picture = null!;
    public LocationDetector location = null!;
    public MultiGesture pinch = null!;
    public DragDetector pad = null!;
    public Text heardText = null!;

    protected override void OnCreated()
    {
        pinch.OnPinch.AddListener(Zoom);
        pinch.OnClickUp.AddListener(() => Tell("click"));
        pinch.OnDoubleTap.AddListener(() => Tell("twice"));
        pad.OnEnd.AddListener(_ => Tell(location.IsTop ? "top" : "drag"));
    }

    void Tell(string gesture) => heardText.SetLocalizationKey($"gallery.heard.{gesture}");

    void Zoom(float share)
    {
        var content = picture.Node.Parent!.Rect;
        // The share is relative: a width of 1000 and a share of 0.1 give 1100, and the clamp holds
        // the result between 600 and 2000. The height then follows from the display's proportions.
        var width = Math.Clamp(content.Size.X * (1 + share), Narrowest, Widest);
        (content.Width, content.Height) = (width, width * Display.Height / Display.Width);
    }
}
