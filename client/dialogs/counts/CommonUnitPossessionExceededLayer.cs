namespace Korvane.Common;

/// <summary>Says that the troupe is full, and offers more room. It closes by itself once there is some.</summary>
public sealed class CommonUnitPossessionExceededLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public Text possessionText = null!;

    static PlayerUnitEntity Units => EntityRepository.Get<PlayerUnitEntity>();

    protected override void OnLayerAppearOnce()
    {
        dialog.OnAnswer(ButtonType.Normal1, () => UnitPossessionUtility.PushAddUnitPossessionLimit(this));
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppear() =>
        possessionText.Format(Units.SubUnits.Count, EntityRepository.Get<PlayerEntity>().TotalUnitInventoryCount);

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (!Units.IsMaxUnitInventoryCount)
            dialog.Close();
    }
}
