namespace Korvane.Town.Member.Training;

/// <summary>What pays for the steps of a rank.</summary>
/// <param name="UseQuantity">For one step.</param>
public sealed record TrainingItemModel(TrainingItemRank TrainingRank, ItemType ItemType, int Id, long UseQuantity)
{
    /// <summary>As the screen counts it: less the steps that the server has yet to hear of.</summary>
    public long Possession { get; set; }

    public long MaxExecutableCount => UseQuantity > 0 ? Possession / UseQuantity : 0;

    public bool IsSameItem(TrainingItemModel? other) => (TrainingRank, ItemType, Id) == (other?.TrainingRank, other?.ItemType, other?.Id);
}
