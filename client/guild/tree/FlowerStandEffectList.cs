/*
 * Turns unlock effects into lines, with amounts of one kind summed, and shows them in a grid whose
 * cells index into lines, or an empty message.
 */
namespace Korvane.Town.FlowerStand;

public sealed class FlowerStandEffectList : Component
{
    public InfiniteGridScroll scroll = null!;
    public Node emptyMessage = null!;

    List<UnlockEffectStatusCellModel> lines = [];

    public void Setup(IEnumerable<FlowerStandUnlockEffectData> effects)
    {
        lines = effects.ToLines();
        emptyMessage.SetActive(lines is []);
        scroll.Setup(lines.Count);
    }

    protected override void OnCreated() => scroll.Fill<FlowerStandEffectStatusCell>(cell => cell.Setup(lines[cell.Index]));
}
