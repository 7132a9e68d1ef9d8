using SkiaSharp;

namespace Pellox.Common;

/// <summary>A colour that covers the screen: evenly, or first where its mask is dark.</summary>
[CreatedAtLoad]
public sealed class FadeImage : Component, IFade
{
    public const string MaskFolder = "Built-in/Textures/FadeTextures";

    readonly Material material = new(Effects.Curtain);
    Image? image;

    public SKColor Color { get; set => Change(ref field, value); } = SKColors.Black;
    [AssetFolder(MaskFolder)] public Sprite? Mask { get; set => Change(ref field, value); }
    public float Range { get; set => Change(ref field, value); }

    protected override void OnCreated()
    {
        image = Node.Add(new Image { Solid = true, TakesInput = false, IsCurtain = true });
        Show();
    }

    void Change<T>(ref T member, T value)
    {
        member = value;
        Show();
    }

    // An even fade needs no effect, which counts where there is no graphics card.
    void Show()
    {
        if (image is null)
            return;
        image.Enabled = Range > 0;
        (image.Material, image.Color, image.Alpha) = Mask is null ? (null, Color, Range) : (material, SKColors.White, 1f);
        material.Color = Color;
        material.SetTexture("_MaskTex", Mask?.Image);
        material.SetFloat("_Range", 1 - Range);
    }
}
