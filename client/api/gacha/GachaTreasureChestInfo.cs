/*
 * Works out reward-bar progress from the chest's raw steps and point total. Steps are sorted once
 * by required_point and cached, while the received flags are read afresh on each access.
 */
namespace Korvane.Network.Apis;

/// <summary>Rewards for the points gathered by drawing. The bar runs from the step received last to the next one.</summary>
public interface IGachaPointReward
{
    bool IsComplete { get; }
    int CurrentPoint { get; }
    int LastPoint { get; }
    int NextPoint { get; }
    int RemainingNextPoint { get; }
    ItemType NextItemType { get; }
    int NextItemId { get; }
}

public partial class GachaTreasureChestInfo : IGachaPointReward
{
    public bool IsEnable => steps.Length > 0;
    public GachaTreasureChestInfoStep? LastReward => OrderedSteps.LastOrDefault();
    public GachaTreasureChestInfoStep? PreviousReward => steps.Where(step => step.is_received).MaxBy(step => step.required_point);
    /// <summary>
    /// Falls back to the last step once all are received, and is null only when there are no steps.
    /// </summary>
    public GachaTreasureChestInfoStep? NextReward => OrderedSteps.FirstOrDefault(step => !step.is_received) ?? LastReward;
    public bool IsComplete => LastReward is { is_received: true };
    public int LastPoint => LastReward?.required_point ?? 0;
    /// <summary>
    /// Measured from the last received step: with steps at 100 (received) and 300 and a total of
    /// 250, this is 150, NextPoint is 200 and 50 remain.
    /// </summary>
    public int CurrentPoint => current_point - PreviousPoint;
    public int NextPoint => (NextReward?.required_point ?? 0) - PreviousPoint;
    public int RemainingNextPoint => NextPoint - CurrentPoint;
    public ItemType NextItemType => NextItem?.ItemType ?? 0;
    public int NextItemId => NextItem?.id ?? 0;

    GachaTreasureChestInfoStep[] OrderedSteps => field ??= [.. steps.OrderBy(step => step.required_point)];
    int PreviousPoint => PreviousReward?.required_point ?? 0;
    ItemEntity? NextItem => NextReward?.reward_list.FirstOrDefault();
}
