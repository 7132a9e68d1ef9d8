/*
 * Hands one id to each dialog that StageCell pushes, kept under a string key that the getter and
 * the setter must share.
 */
namespace Korvane.Town.Produce;

public sealed class TownProduceNpcListDialogProperties : Properties
{
    public int NpcDeckId { get => Get<int>("KeyNpcDeckId"); set => Set("KeyNpcDeckId", value); }
}

public sealed class TownProduceStageDetailDialogProperties : Properties
{
    public int StageId { get => Get<int>("KeyStageId"); set => Set("KeyStageId", value); }
}

public sealed class ProduceGuildMemberListProperties : Properties
{
    public int ProduceStageId { get => Get<int>("KeyProduceStageId"); set => Set("KeyProduceStageId", value); }
}
