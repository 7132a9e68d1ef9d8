namespace Pellox.Common;

/// <summary>Is on while props are sold or unpicked automatically, and opens the settings for that.</summary>
public sealed class CommonAutoRemakeConfigButton : Component
{
    public CommonPushButton button = null!;

    public void Setup()
    {
        var produce = EntityRepository.Get<ProduceEntity>();
        button.IsOn = produce is not null && (produce.BulkBattleAutoSales.Any(sale => sale.is_auto_sale)
            || produce.BulkBattleAutoRemakes.Any(remake => remake.is_auto_remake));
    }

    public void OnClick() => ViewDirector.Current.Push("CommonEquipmentAutoRemakeConfigDialog");

    protected override void OnCreated() => button.OnClickUp.AddListener(OnClick);
}
