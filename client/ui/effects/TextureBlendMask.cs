namespace Pellox.Common;

/// <summary>Cuts or tints graphics with an image's picture and colour, where it lies. They are not drawn until it has a picture.</summary>
public sealed class TextureBlendMask() : MaterialEffect(Effects.BlendMask)
{
    static readonly string[] Keywords = [.. Enum.GetNames<BlendMode>().Select(mode => $"BLENDMODE_{mode.ToUpperInvariant()}")];

    /// <summary>It need not be shown.</summary>
    public Image maskImage = null!;

    public List<Graphic> graphics = [];
    public BlendMode blendMode;

    /// <summary>Beyond the image there is no picture, instead of its last pixels.</summary>
    public bool isCutOut = true;

    public float offsetValue;

    public enum BlendMode { AlphaMask = 0, Add = 1, Mul = 2, Overlay = 3, Unmask = 4 }

    /// <summary>Shows its object and takes the picture now, as it otherwise does after each frame's updates.</summary>
    public void UpdateTexture()
    {
        Node.SetActive(true);
        Refresh();
    }

    protected override void OnLateUpdate() => Refresh();

    void Refresh()
    {
        var picture = maskImage.Sprite?.Image;
        Material.SetTexture("_BlendMaskTex", picture);
        Material.SetColor("_BlendMaskColor", maskImage.Color);
        Material.SetFloat("_OffsetValue", offsetValue);
        Material.SetMatrix("_WorldToBlendMaskTexMatrix", Material.MatrixOf(maskImage.Rect));
        Material.SetKeyword("CUT_OUT", isCutOut);
        for (var mode = 0; mode < Keywords.Length; mode++)
            Material.SetKeyword(Keywords[mode], mode == (int)blendMode);
        foreach (var graphic in graphics)
            (graphic.Material, graphic.Enabled) = (Material, picture is not null);
    }
}
