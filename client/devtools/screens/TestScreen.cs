/*
 * Gives test screens a public Close for their layouts to call, and holds three small ones: one
 * without code of its own, one that vibrates and one that sets up thumbnails with tooltips.
 */
using Korvane.Town.Produce;

namespace Pellox.Development;

/// <summary>A screen that tries out one thing. Its layout calls its operations.</summary>
public abstract class TestScreen : ViewLayer
{
    public void Close() => CloseView();
}

public sealed class TestBlendMaskLayer : TestScreen;

public sealed class TestVibrateLayer : TestScreen
{
    public Text countText = null!;

    /// <summary>A desktop cannot shake, so it counts.</summary>
    public void Vibrate(VibrateType type)
    {
        VibrateUtils.Execute(type);
        countText.Value = $"{type} ({(int)type}) · {Device.Current.VibrationCount}";
    }
}

public sealed class TestTooltipViewLayer : TestScreen
{
    [Below] public List<DropItemThumbnail> thumbnails = [];
    public int stageId = 2;

    protected override void InitializeOnce()
    {
        // If the stage or its thumbnail setting is missing, the pattern does not match and the
        // thumbnails are left as they are.
        if (MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(stageId)?.EquipmentThumbnailSettingData is { } setting)
            thumbnails.ForEach(thumbnail => thumbnail.Setup(setting, isInteractable: true));
    }
}
