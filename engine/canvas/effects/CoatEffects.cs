using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The effects that lay a picture or a gradient over a graphic.</summary>
static class CoatEffects
{
    const float CurtainSoftness = .12f;
    const float NarrowestBand = .002f;

    // All of these leave the graphic's outline as it is, except the wipe, whose red channel is its glowing front.
    static readonly SKBlender Wipe = Blender("return half4(min(dst.rgb + src.r * (1 - src.a) * 4 * dst.a, dst.a), dst.a) * src.a;");
    static readonly SKBlender Add = Blender("return half4(min(dst.rgb + src.rgb * dst.a, dst.a), dst.a);");
    static readonly SKBlender Multiply = Blender("return half4(dst.rgb * (src.rgb + 1 - src.a), dst.a);");
    static readonly SKBlender Screen = Blender("return half4(dst.rgb + src.rgb * (dst.a - dst.rgb), dst.a);");
    static readonly SKBlender Overlay = Blender("""
        half3 tone = src.rgb + (1 - src.a) / 2;
        return half4(mix(2 * dst.rgb * tone, dst.a - 2 * (dst.a - dst.rgb) * (1 - tone), step(dst.a / 2, dst.rgb)), dst.a);
        """);

    public static Treatment Curtain(Material material)
    {
        var (color, open) = (material.GetColor("_Color", SKColors.Black), Math.Clamp(material.GetFloat("_Range", 1), 0, 1));
        var mask = material.GetTexture("_MaskTex");
        var coat = new SKPaint { ColorF = color.WithAlpha(color.Alpha * (1 - open)) };
        if (mask is not null && open is > 0 and < 1 && !IsPlain(mask))
        {
            var (slope, start) = (color.Alpha / CurtainSoftness, (1 - open) * (1 + CurtainSoftness));
            coat.Color = SKColors.White;
            Dress(coat, mask, [0, 0, 0, 0, color.Red, 0, 0, 0, 0, color.Green, 0, 0, 0, 0, color.Blue, -slope, 0, 0, 0, start * slope]);
        }
        return new() { Coat = coat, ReplacesGraphic = true };
    }

    public static Treatment? Separation(Material material)
    {
        var (power, width) = (material.GetFloat("_Power", 1), Math.Max(material.GetFloat("_Width"), NarrowestBand));
        if (power >= 1)
            return null;
        var (coat, brighten) = (new SKPaint { BlendMode = SKBlendMode.DstIn }, material.GetFloat("_Brighten"));
        if (material.GetTexture("_SeparationTex") is not { } rule)
            coat.ColorF = new SKColorF(0, 0, 0, Math.Max(0, (power + width) / (1 + width)));
        else
            Dress(coat, rule, [0, 0, 0, 0, brighten, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, -1 / width, 0, 0, 0, 1 + power / width]);
        if (brighten > 0)
            coat.Blender = Wipe;
        return new() { Coat = coat, WorldToCoat = material.GetMatrix("_WorldToSeparationTexMatrix") };
    }

    public static Treatment? AlphaMask(Material material) => material.GetTexture("_AlphaMaskTex") is { } mask
        ? new() { Coat = Dress(new() { BlendMode = SKBlendMode.DstIn }, mask), WorldToCoat = material.GetMatrix("_WorldToMaskMatrix") }
        : null;

    public static Treatment? BlendMask(Material material)
    {
        if (material.GetTexture("_BlendMaskTex") is not { } mask)
            return null;
        var coat = new SKPaint { BlendMode = material.HasKeyword("BLENDMODE_UNMASK") ? SKBlendMode.DstOut : SKBlendMode.DstIn };
        var tints = material.HasKeyword("BLENDMODE_ADD") ? Add
            : material.HasKeyword("BLENDMODE_MUL") ? Multiply
            : material.HasKeyword("BLENDMODE_OVERLAY") ? Overlay
            : null;
        if (tints is not null)
            coat.Blender = tints;
        var (color, offset) = (material.GetColor("_BlendMaskColor", SKColors.White), material.GetFloat("_OffsetValue"));
        float[] tint = [color.Red, 0, 0, 0, 0, 0, color.Green, 0, 0, 0, 0, 0, color.Blue, 0, 0, 0, 0, 0, color.Alpha, offset];
        Dress(coat, mask, tint, material.HasKeyword("CUT_OUT") ? SKShaderTileMode.Decal : SKShaderTileMode.Clamp);
        return new() { Coat = coat, WorldToCoat = material.GetMatrix("_WorldToBlendMaskTexMatrix") };
    }

    public static Treatment Circle(Material material)
    {
        var (inside, brightness) = (material.GetColor("_InsideColor", SKColors.White), material.GetFloat("_Brightness", 1));
        inside = new SKColorF(inside.Red * brightness, inside.Green * brightness, inside.Blue * brightness, inside.Alpha);
        var radii = Vector2.Max(new(material.GetFloat("_Width", .5f), material.GetFloat("_Height", .5f)), new(NarrowestBand));
        using var disc = SKShader.CreateRadialGradient(
            default, 1, [(SKColor)inside.Clamp(), (SKColor)material.GetColor("_OutsideColor", SKColors.Black)],
            [1 - Math.Clamp(material.GetFloat("_Softness"), .01f, 1), 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(radii.X, radii.Y));
        return new() { Coat = new() { Shader = disc, BlendMode = SKBlendMode.Modulate } };
    }

    public static Treatment? Silhouette(Material material)
    {
        var (amount, isScreen) = (Math.Clamp(material.GetFloat("_Amount", 1), 0, 1), material.HasKeyword("_SILHOUETTESTATE_SCREEN"));
        if (amount == 0 || material.HasKeyword("_SILHOUETTESTATE_DISABLE"))
            return null;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(material.GetFloat("_EulerAngles")));
        SKColor[] colors = [(SKColor)material.GetColor("_FromColor", Pigment.Ink), (SKColor)material.GetColor("_ToColor", Pigment.Ink)];
        using var gradient = SKShader.CreateLinearGradient(new(-cos / 2, -sin / 2), new(cos / 2, sin / 2), colors, SKShaderTileMode.Clamp);
        var coat = new SKPaint { Shader = gradient, ColorF = new SKColorF(1, 1, 1, amount), BlendMode = SKBlendMode.SrcATop };
        if (isScreen)
            coat.Blender = Screen;
        return new() { Coat = coat };
    }

    /// <summary>Makes the paint show the picture in the square around the origin, through a colour matrix.</summary>
    static SKPaint Dress(SKPaint paint, SKImage picture, float[]? matrix = null, SKShaderTileMode beyond = SKShaderTileMode.Clamp)
    {
        var placement = SKMatrix.CreateScaleTranslation(1f / picture.Width, -1f / picture.Height, -.5f, .5f);
        using var shader = picture.ToShader(beyond, beyond, Brush.Smooth, placement);
        using var filter = matrix is null ? null : SKColorFilter.CreateColorMatrix(matrix);
        (paint.Shader, paint.ColorFilter) = (shader, filter);
        return paint;
    }

    /// <summary>A mask of one tone has no order to wipe in, so it fades.</summary>
    static bool IsPlain(SKImage mask)
    {
        using var pixels = mask.PeekPixels();
        var bytes = pixels is null ? default : pixels.GetPixelSpan();
        return !bytes.IsEmpty && bytes[pixels!.BytesPerPixel..].SequenceEqual(bytes[..^pixels.BytesPerPixel]);
    }

    static SKBlender Blender(string body) =>
        SKRuntimeEffect.CreateBlender($$"""half4 main(half4 src, half4 dst) { {{body}} }""", out var errors)?.ToBlender()
        ?? throw new InvalidOperationException(errors);
}
