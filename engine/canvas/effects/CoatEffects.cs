/*
 * Turns the values of a Material into a Treatment made of coats, which are paints with a blend
 * mode or blender. Effects.Find picks the method, and Material keeps the result until one of its
 * values changes. Pictures go through Showing, which lays them on a unit square around the origin.
 * The wipes, Curtain and Separation, first use DarkerThan to turn the grey tones of a picture into
 * alpha.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The effects that lay a picture or a gradient over a graphic.</summary>
static class CoatEffects
{
    const float CurtainSoftness = .12f;
    /// <summary>
    /// Keeps widths and radii off zero, since DarkerThan divides by the one and Circle scales by
    /// the other.
    /// </summary>
    const float NarrowestBand = .002f;

    // Unlike Skia's modes of these names, they leave the graphic's outline as it is.
    static readonly SKBlender Add = Blender("return half4(min(dst.rgb + src.rgb * dst.a, dst.a), dst.a);");
    /// <summary>
    /// Colours are premultiplied, so a clear source gives a factor of 0 + 1 - 0 = 1 and leaves the
    /// graphic unchanged.
    /// </summary>
    static readonly SKBlender Multiply = Blender("return half4(dst.rgb * (src.rgb + 1 - src.a), dst.a);");
    static readonly SKBlender Screen = Blender("return half4(dst.rgb + src.rgb * (dst.a - dst.rgb), dst.a);");
    /// <summary>
    /// A clear source gives a tone of one half, at which both branches return dst.rgb unchanged.
    /// </summary>
    static readonly SKBlender Overlay = Blender("""
        half3 tone = src.rgb + (1 - src.a) / 2;
        return half4(mix(2 * dst.rgb * tone, dst.a - 2 * (dst.a - dst.rgb) * (1 - tone), step(dst.a / 2, dst.rgb)), dst.a);
        """);

    public static Treatment Curtain(Material material)
    {
        var (color, open) = (material.GetColor("_Color", SKColors.Black), Math.Clamp(material.GetFloat("_Range", 1), 0, 1));
        // With no mask, a mask of one tone, or at either end of the range, a flat colour does:
        // full at 0, gone at 1.
        if (material.GetTexture("_MaskTex") is not { } mask || open is 0 or 1 || IsPlain(mask))
            return new() { Coats = [new(new SKPaint { ColorF = color.WithAlpha(color.Alpha * (1 - open)) })], ReplacesGraphic = true };
        // The threshold runs up to 1.12, not 1, so that white places also get full cover as the
        // range nears 0. At a range of .5 it is .56: tones up to .44 are covered, those from .56
        // on are open.
        var cloth = DarkerThan((1 - open) * (1 + CurtainSoftness), mask, CurtainSoftness, color);
        return new() { Coats = [new(cloth)], ReplacesGraphic = true };
    }

    public static Treatment? Separation(Material material)
    {
        var (power, width) = (material.GetFloat("_Power", 1), Math.Max(material.GetFloat("_Width"), NarrowestBand));
        // From 1 on the whole graphic shows, so no treatment is needed.
        if (power >= 1)
            return null;
        // Without a picture to wipe by, the graphic fades evenly: alpha is 0 at a power of -width
        // and 1 at a power of 1. With width .2 and power .4 it is .6 / 1.2 = .5.
        if (material.GetTexture("_SeparationTex") is not { } rule)
            return new() { Filter = new() { ColorF = new SKColorF(0, 0, 0, Math.Max(0, (power + width) / (1 + width))) } };

        // Tones up to power stay whole, and those from power + width on vanish. With power .5 and
        // width .2, a tone of .6 is half shown.
        var shown = new Coat(DarkerThan(power + width, rule, width, SKColors.White), SKBlendMode.DstIn);
        var glow = new SKColorF(1, 1, 1, Math.Min(1, material.GetFloat("_Brighten") * 2));
        return new()
        {
            Coats = glow.Alpha > 0 ? [new(DarkerThan(power, rule, -width, glow), SKBlendMode.SrcATop), shown] : [shown],
            WorldToCoat = material.GetMatrix("_WorldToSeparationTexMatrix"),
        };
    }

    public static Treatment? AlphaMask(Material material) => material.GetTexture("_AlphaMaskTex") is { } mask
        ? new() { Coats = [new(Showing(mask), SKBlendMode.DstIn)], WorldToCoat = material.GetMatrix("_WorldToMaskMatrix") }
        : null;

    public static Treatment? BlendMask(Material material)
    {
        if (material.GetTexture("_BlendMaskTex") is not { } mask)
            return null;
        var (color, offset) = (material.GetColor("_BlendMaskColor", SKColors.White), material.GetFloat("_OffsetValue"));
        // The last row scales the mask's alpha by the colour's alpha and then adds the offset,
        // which therefore also lifts clear pixels.
        using var tinted = Recolored(
            mask, [color.Red, 0, 0, 0, 0, 0, color.Green, 0, 0, 0, 0, 0, color.Blue, 0, 0, 0, 0, 0, color.Alpha, offset]);
        // Decal leaves everything beyond the mask clear, while Clamp carries its edge pixels on
        // outwards.
        var paint = Showing(tinted, material.HasKeyword("CUT_OUT") ? SKShaderTileMode.Decal : SKShaderTileMode.Clamp);
        // The first keyword that matches wins, in this order. With none of them, the mask's alpha
        // decides what stays of the graphic.
        var coat = material.HasKeyword("BLENDMODE_ADD") ? new Coat(paint, Add)
            : material.HasKeyword("BLENDMODE_MUL") ? new Coat(paint, Multiply)
            : material.HasKeyword("BLENDMODE_OVERLAY") ? new Coat(paint, Overlay)
            : new Coat(paint, material.HasKeyword("BLENDMODE_UNMASK") ? SKBlendMode.DstOut : SKBlendMode.DstIn);
        return new() { Coats = [coat], WorldToCoat = material.GetMatrix("_WorldToBlendMaskTexMatrix") };
    }

    public static Treatment Circle(Material material)
    {
        var (inside, brightness) = (material.GetColor("_InsideColor", SKColors.White), material.GetFloat("_Brightness", 1));
        inside = new SKColorF(inside.Red * brightness, inside.Green * brightness, inside.Blue * brightness, inside.Alpha);
        var radii = Vector2.Max(new(material.GetFloat("_Width", .5f), material.GetFloat("_Height", .5f)), new(NarrowestBand));
        // A disc of radius 1, stretched to the two radii. With softness .3 and width .5, the inner
        // colour holds up to .35 across and has become the outer one at .5. The least softness of
        // .01 keeps the two stops apart.
        using var disc = SKShader.CreateRadialGradient(
            default, 1, [(SKColor)inside.Clamp(), (SKColor)material.GetColor("_OutsideColor", SKColors.Black)],
            [1 - Math.Clamp(material.GetFloat("_Softness"), .01f, 1), 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(radii.X, radii.Y));
        return new() { Coats = [new(new SKPaint { Shader = disc }, SKBlendMode.Modulate)] };
    }

    public static Treatment? Silhouette(Material material)
    {
        var (amount, isScreen) = (Math.Clamp(material.GetFloat("_Amount", 1), 0, 1), material.HasKeyword("_SILHOUETTESTATE_SCREEN"));
        if (amount == 0 || material.HasKeyword("_SILHOUETTESTATE_DISABLE"))
            return null;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(material.GetFloat("_EulerAngles")));
        SKColor[] colors = [(SKColor)material.GetColor("_FromColor", Pigment.Ink), (SKColor)material.GetColor("_ToColor", Pigment.Ink)];
        // The gradient line has length 1 and passes through the origin: at 0 degrees it runs from
        // (-.5, 0) to (.5, 0), at 90 from (0, -.5) to (0, .5).
        using var gradient = SKShader.CreateLinearGradient(new(-cos / 2, -sin / 2), new(cos / 2, sin / 2), colors, SKShaderTileMode.Clamp);
        var paint = new SKPaint { Shader = gradient, ColorF = new SKColorF(1, 1, 1, amount) };
        return new() { Coats = [isScreen ? new(paint, Screen) : new(paint, SKBlendMode.SrcATop)] };
    }

    /// <summary>The colour, wherever a grey picture is darker than the threshold; with a negative softness, where it is lighter.</summary>
    static SKPaint DarkerThan(float threshold, SKImage grey, float softness, SKColorF color)
    {
        // Replaces the colour and makes alpha (threshold - red) / softness, cut off at 0 and 1.
        // With threshold .5 and softness .2, a tone of .3 gives 1, .4 gives one half and .5 gives
        // 0.
        using var cut = Recolored(
            grey, [0, 0, 0, 0, color.Red, 0, 0, 0, 0, color.Green, 0, 0, 0, 0, color.Blue, -1 / softness, 0, 0, 0, threshold / softness]);
        var paint = Showing(cut);
        paint.ColorF = new SKColorF(1, 1, 1, color.Alpha);
        return paint;
    }

    // At the picture's own size, which leaves only a plain stretch to do for the screen's many pixels.
    static SKImage Recolored(SKImage picture, float[] matrix)
    {
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        using var paint = new SKPaint { ColorFilter = filter };
        return Surfaces.Redraw(picture, picture.Info.Size, isOpaque: false, paint);
    }

    /// <summary>
    /// Maps the picture's upper left pixel corner to (-.5, .5) and its lower right to (.5, -.5), so
    /// y points up and the size in pixels no longer matters.
    /// </summary>
    static SKPaint Showing(SKImage picture, SKShaderTileMode beyond = SKShaderTileMode.Clamp)
    {
        var placement = SKMatrix.CreateScaleTranslation(1f / picture.Width, -1f / picture.Height, -.5f, .5f);
        using var shader = picture.ToShader(beyond, beyond, Brush.Smooth, placement);
        return new SKPaint { Shader = shader };
    }

    /// <summary>A mask of one tone has no order to wipe in, so it fades.</summary>
    static bool IsPlain(SKImage mask)
    {
        using var pixels = mask.PeekPixels();
        var bytes = pixels is null ? default : pixels.GetPixelSpan();
        // Comparing the bytes with themselves one pixel further on is true only if each pixel
        // equals the next. A picture whose pixels can't be peeked counts as not plain.
        return !bytes.IsEmpty && bytes[pixels!.BytesPerPixel..].SequenceEqual(bytes[..^pixels.BytesPerPixel]);
    }

    /// <summary>
    /// The body sees premultiplied src and dst. If it doesn't compile, the compiler's messages
    /// become the exception.
    /// </summary>
    static SKBlender Blender(string body) =>
        SKRuntimeEffect.CreateBlender($$"""half4 main(half4 src, half4 dst) { {{body}} }""", out var errors)?.ToBlender()
        ?? throw new InvalidOperationException(errors);
}
