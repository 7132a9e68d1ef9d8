/*
 * Fills pooled cells with the opponents of a deck in order of id, taking back all cells first so
 * that Setup can run again.
 */
namespace Korvane.Town.Produce;

/// <summary>The opponents of a deck, each once.</summary>
public sealed class NpcList : Component
{
    [Below, Prototype] public NpcCell cellPrototype = null!;

    ComponentPool? pool;

    public void Setup(int npcDeckId)
    {
        (pool ??= new(cellPrototype)).ReturnAll();
        var tables = MasterDataManager.Current;
        // Two units with the same NpcId leave one id in the set.
        var ids = tables.ProduceNpcUnit.AllWith(unit => unit.NpcDeckId, npcDeckId).Select(unit => unit.NpcId).ToHashSet();
        foreach (var npc in tables.ProduceNpc.Where(npc => ids.Contains(npc.Id)).OrderBy(npc => npc.Id))
            pool.Get<NpcCell>().Setup(npc);
    }
}
