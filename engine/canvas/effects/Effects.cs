using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The names of the effects that a <see cref="Material"/> can have, each with the values it reads.</summary>
public static class Effects
{
    /// <summary>_Color: what it has above or below one half is added.</summary>
    public const string AddColor = "Thandry/UI/ColorAddOverlayExtra";

    /// <summary>_Color, _MaskTex, _Range (0 covers all, 1 nothing). It draws by itself: dark places of the mask first.</summary>
    public const string Curtain = "curtain";

    /// <summary>_Factor: the blur in units.</summary>
    public const string CaptureBlur = "captureBlur";

    /// <summary>
    /// _SeparationTex, _WorldToSeparationTexMatrix, _Power (from −width to 1), _Width, _Brighten. Dark places come first.
    /// </summary>
    public const string Separation = "Thandry/UI/SeparationTransition";

    /// <summary>_AlphaMaskTex, _WorldToMaskMatrix. For lists, <see cref="RectMask.Fade"/> does the same at less cost.</summary>
    public const string AlphaMask = "Thandry/UI/SeparationAlphaMask";

    /// <summary>_BlendMaskTex, _BlendMaskColor, _OffsetValue, _WorldToBlendMaskTexMatrix; BLENDMODE_ keywords and CUT_OUT.</summary>
    public const string BlendMask = "Thandry/UI/TextureBlendMask";

    /// <summary>_InsideColor, _OutsideColor, _Brightness, _Softness, and the radii _Width and _Height.</summary>
    public const string Circle = "Thandry/UI/Circle";

    /// <summary>_BlurIntensity, _HorizontalIntensity, _VerticalIntensity.</summary>
    public const string Blur = "Thandry/UI/Blur";

    /// <summary>_Size, _PositionX, _PositionY, _FlipColorRate.</summary>
    public const string Chromatic = "chromatic";

    /// <summary>_FromColor, _ToColor, _EulerAngles, _Amount; _SILHOUETTESTATE_ keywords.</summary>
    public const string Silhouette = "silhouette";

    public const string Greyscale = "greyscale";

    internal static Func<Material, Treatment?>? Find(string name) => name switch
    {
        AddColor => FilterEffects.AddColor,
        Greyscale => FilterEffects.Greyscale,
        CaptureBlur => static material => FilterEffects.Blur(new Vector2(material.GetFloat("_Factor")), SKShaderTileMode.Clamp),
        Blur => FilterEffects.Blur,
        Chromatic => FilterEffects.Chromatic,
        Curtain => CoatEffects.Curtain,
        Separation => CoatEffects.Separation,
        AlphaMask => CoatEffects.AlphaMask,
        BlendMask => CoatEffects.BlendMask,
        Circle => CoatEffects.Circle,
        Silhouette => CoatEffects.Silhouette,
        _ => null,
    };
}
