/*
 * Copies three intensities into the inherited material and puts that material on the graphic. This
 * happens once on creation; fields changed later take effect only through another Refresh.
 */
namespace Pellox.Common;

/// <summary>Blurs the graphic beside it.</summary>
public sealed class UIBlur() : MaterialEffect(Effects.Blur)
{
    public Graphic graphic = null!;
    public float horizontalIntensity = 0.5f;
    public float verticalIntensity = 0.5f;
    public float blurIntensity = 0.1f;

    public void Refresh()
    {
        Material.SetFloat("_HorizontalIntensity", horizontalIntensity);
        Material.SetFloat("_VerticalIntensity", verticalIntensity);
        Material.SetFloat("_BlurIntensity", blurIntensity);
        graphic.Material = Material;
    }

    protected override void OnCreated() => Refresh();
}
