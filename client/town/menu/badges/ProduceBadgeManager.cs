namespace Korvane.Common.GlobalMenu;

/// <summary>The Stage door has a badge while a Marathon is free.</summary>
public sealed class ProduceBadgeManager : MenuComponent
{
    public void UpdateGlobalMenuBadge() =>
        Publish(new ShowBadgeForProduce(EntityRepository.GetOrNull<ProduceEntity>()?.IsFreeBulkBattle() == true));

    protected override void OnCreated()
    {
        On<UpdateProduceBulkBattlePlayerStatusMessage>(UpdateGlobalMenuBadge);
        On<UpdateActiveStageUpPassMessage>(UpdateGlobalMenuBadge);
    }
}
