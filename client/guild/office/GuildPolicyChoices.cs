/*
 * Shows a guild policy table as buttons of which one is on, and keeps the chosen id. Setup builds
 * the buttons and makes the first selection; later taps go through Select, and the owner reads
 * SelectedId when it confirms.
 */
namespace Korvane.Town.Guild;

/// <summary>One of a table's House Rules, or none.</summary>
public sealed class GuildPolicyChoices : Component
{
    [Prototype] public CommonPushButton choice = null!;

    readonly Dictionary<int, CommonPushButton> buttons = [];

    public int SelectedId { get; private set; }

    public void Setup(IEnumerable<IMasterData> rows, int selectedId, Func<int, string?> textOf)
    {
        var pool = new ComponentPool(choice);
        // Id 0 stands for no rule and comes first, so rows 1 and 2 give the buttons 0, 1 and 2.
        foreach (var id in rows.Select(row => row.Id).Prepend(0))
        {
            var button = buttons[id] = pool.Get<CommonPushButton>();
            button.LabelText = textOf(id) ?? "";
            button.OnClickUp.AddListener(() => Select(id));
        }
        Select(selectedId);
    }

    void Select(int selectedId)
    {
        SelectedId = selectedId;
        foreach (var (id, button) in buttons)
            button.SetStateOn(id == selectedId);
    }
}
