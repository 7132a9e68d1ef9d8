/*
 * Carries the id of the pass group that TownStageUpPassLayer selects on opening.
 */
namespace Korvane;

public sealed class TownStageUpPassLayerProperties : Properties
{
    public int PassGroupId { get => Get<int>("KeyPassGroupId"); set => Set("KeyPassGroupId", value); }
}
