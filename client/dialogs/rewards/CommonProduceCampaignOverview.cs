namespace Korvane.Common;

/// <summary>Names today's campaigns of the stage, as many as it has rows.</summary>
public sealed class CommonProduceCampaignOverview : Component
{
    /// <summary>Each has one text in it, and holds the state that is named after its kind of bonus.</summary>
    public List<Node> rows = [];

    public void Setup() => Setup(EntityRepository.GetOrNull<ProduceEntity>()?.CampaignWeekdays ?? []);

    public void Setup(ProduceCampaignWeekdayData[] campaigns)
    {
        foreach (var (index, row) in rows.Index())
        {
            row.SetActive(index < campaigns.Length);
            if (!row.ActiveSelf)
                continue;
            row.GetBelow<Text>()!.Value = campaigns[index].ToName();
            row.SetStateOf(campaigns[index].BonusType);
        }
    }
}
