namespace Pellox.Network.Models;

/// <summary>A deck whose link units are being edited.</summary>
public interface ILinkUnitDeck
{
    IReadOnlyList<int> LinkPlayerSubUnitIds { get; }
    IReadOnlyList<DeckLinkSkill> ActiveLinkSkills { get; }
    IReadOnlyList<int> SavedLinkPlayerSubUnitIds { get; }
    IReadOnlyList<DeckLinkSkill> SavedActiveLinkSkills { get; }

    /// <summary>Those who are placed in it, and so cannot be link units.</summary>
    IReadOnlyList<TeamUnit> TeamUnits { get; }

    /// <summary>Their portraits say where they stand.</summary>
    bool IsShowTeamInfo { get; }

    bool HasSettableLinkUnit();

    void SetLinkUnits(int[] playerSubUnitIds);

    /// <summary>Returns to the link units that are stored.</summary>
    void Cancel();

    /// <summary>Stores the link units, and calls back if that succeeds.</summary>
    void RequestUpdate(Action<IDeckEditResponse>? onResponse);
}
