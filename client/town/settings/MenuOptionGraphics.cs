namespace Pellox.Town.Home;

public sealed class MenuOptionGraphics : MenuOptionTabBase
{
    public CommonSlider slider = null!;
    public Text graphicsLevelText = null!;
    public CommonSlider renderScaleSlider = null!;
    public Text renderScaleLevelText = null!;
    public CommonPushButtonGroup lightWeightModeGroup = null!;

    static GraphicsSettings Graphics => ComponentLocator.Get<GraphicsSettings>();

    public override void Initialize() => OnSwitch(lightWeightModeGroup, isOn => Graphics.IsLightweightMode = isOn);

    public override void Refresh()
    {
        SetSwitch(lightWeightModeGroup, Graphics.IsLightweightMode);
        Bind(slider, graphicsLevelText, Graphics.EffectLevel, Graphics.ChangeEffectLevel);
        Bind(renderScaleSlider, renderScaleLevelText, Graphics.RenderScaleLevel, Graphics.ChangeRenderScaleLevel);
    }

    static void Bind<TLevel>(CommonSlider steps, Text name, TLevel current, Action<TLevel> change) where TLevel : struct, Enum
    {
        var levels = Enum.GetValues<TLevel>();
        steps.Initialize(0, levels.Length - 1, Array.IndexOf(levels, current), () =>
        {
            change(levels[steps.Value]);
            ShowName();
        });
        ShowName();

        void ShowName() => name.SetLocalizationKey($"{typeof(TLevel).Name}-{levels[steps.Value]}");
    }
}
