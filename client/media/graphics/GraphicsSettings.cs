/*
 * Keeps the effect level, render scale and lightweight mode in the stored settings and passes them
 * on to tweens, ornaments and the display. A change goes through Store, which writes the value and
 * runs Apply over all three; OnCreated runs the same Apply at the start. The two change methods
 * publish their message only after that, so listeners already read the new values.
 */
namespace Pellox.Common;

/// <summary>
/// The numbers are what is stored, not percentages: Low is 50 but renders at 0.75.
/// </summary>
public enum GraphicsRenderScaleLevel { VeryLow = 1, Low = 50, Normal = 100 }

public readonly record struct GraphicsEffectLevelChangedMessage;

public readonly record struct GraphicsRenderScaleChangedMessage;

/// <summary>The player's choices about the picture. They are taken up when it is created, and take effect as they change.</summary>
public sealed class GraphicsSettings : Component
{
    /// <summary>
    /// Caps a length after scaling: at 0.75, 6000 gives 4500 and is cut to 4096.
    /// </summary>
    const int RenderTextureMaxSize = 4096;

    GraphicsSettingsAsset? settingsAsset;

    public GraphicsProfile? ActiveProfile { get; private set; }
    public GraphicsLevel EffectLevel => Stored(PlayerPrefsKeys.GraphicsEffectLevel, DeviceChecker.DefaultGraphicsLevel);
    public GraphicsRenderScaleLevel RenderScaleLevel { get; private set; }

    public float RenderScale =>
        RenderScaleLevel switch { GraphicsRenderScaleLevel.VeryLow => .5f, GraphicsRenderScaleLevel.Low => .75f, _ => 1 };

    /// <summary>Things fade instead of sliding, and places stand still.</summary>
    public bool IsLightweightMode
    {
        get => Settings.GetInt(PlayerPrefsKeys.GraphicsLightweightMode) == 1;
        set => Store(PlayerPrefsKeys.GraphicsLightweightMode, value ? 1 : 0);
    }

    public void ChangeEffectLevel(GraphicsLevel level)
    {
        Store(PlayerPrefsKeys.GraphicsEffectLevel, (int)level);
        Broker.Default.Publish(new GraphicsEffectLevelChangedMessage());
    }

    public void ChangeRenderScaleLevel(GraphicsRenderScaleLevel level)
    {
        Store(PlayerPrefsKeys.GraphicsRenderScaleLevel, (int)level);
        Broker.Default.Publish(new GraphicsRenderScaleChangedMessage());
    }

    /// <summary>The pixels that an off-screen view gets for a length.</summary>
    public int GetRenderScaledValue(float length) => (int)MathF.Round(Math.Min(RenderScale * length, RenderTextureMaxSize));

    protected override void OnCreated() => Apply();

    /// <summary>
    /// A stored number that no member has, such as 2 for the render scale level, gives the
    /// fallback.
    /// </summary>
    static TLevel Stored<TLevel>(string key, TLevel fallback) where TLevel : struct, Enum =>
        (TLevel)Enum.ToObject(typeof(TLevel), Settings.GetInt(key)) is var level && Enum.IsDefined(level) ? level : fallback;

    void Store(string key, int value)
    {
        Settings.SetInt(key, value);
        Apply();
    }

    void Apply()
    {
        // Must come before the display's share is set, since RenderScale is computed from it.
        RenderScaleLevel = Stored(PlayerPrefsKeys.GraphicsRenderScaleLevel, GraphicsRenderScaleLevel.Normal);
        Tween.FadesOnly = IsLightweightMode;
        settingsAsset ??= BuiltIn.Load<GraphicsSettingsAsset>(GraphicsSettingsAsset.Path);
        // A level without a profile keeps the previous one; if there is none yet, the shares below
        // fall back to 1.
        ActiveProfile = settingsAsset?.profiles.Find(profile => profile.Level == EffectLevel) ?? ActiveProfile;
        Ornaments.Particles = ActiveProfile?.Particles ?? 1;
        // Lightweight mode overrides the profile's share.
        Ornaments.Glimmers = IsLightweightMode ? 0 : ActiveProfile?.Glimmers ?? 1;
        Display.PixelShare = RenderScale;
    }
}
