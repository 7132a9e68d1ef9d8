namespace Korvane.Town.Breed;

/// <summary>The partner, and how many more Duets their voice will stand. It holds the state "empty" without one.</summary>
public sealed class BreedPartnerPanel : Component
{
    public BreedPerformer performer = null!;
    public Tries bredCountGauge = null!;
    public CommonPushButton recoverButton = null!;

    public void Setup(UnitPlayerSubUnit? partner)
    {
        Node.SetState("empty", partner is null);
        if (partner is null)
            return;
        performer.Setup(partner);
        var (sung, most) = (partner.BreedRecord?.BredCount ?? 0, MasterDataManager.Current.BreedCoolDown.Length - 1);
        bredCountGauge.Setup(most - sung, most);
        recoverButton.SetColor(sung > 0);
    }
}
