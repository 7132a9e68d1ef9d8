/*
 * Shows the past tombola draws, taken from the bag it was opened with or, if that holds none,
 * asked for from the server. Closing returns the same bag, from which the top layer takes the list
 * over for the next opening.
 */
using Korvane.Town.Gacha;

namespace Pellox.Town.LimitedGacha;

/// <summary>It answers with its own bag, so that the screen below can keep what was fetched.</summary>
public sealed class TownLimitedGachaHistoryDialogLayer : ViewLayer<TownLimitedGachaHistoryProperties>
{
    public CommonUniqueDialog dialog = null!;
    public GachaHistoryList list = null!;

    protected override void OnLayerAppearOnce()
    {
        dialog.OnClosed.AddListener(() => CloseView(Properties));
        if (Properties.Histories is { } cached)
            Open(cached);
        else
            this.SendFirst(
                new LimitedGachaHistoryRequest(), response => Open(response.histories), error => LimitedGachaErrors.Show(this, error));
    }

    void Open(LimitedGachaHistory[] histories)
    {
        // Kept before the dialog opens, so that the bag is filled whenever it closes. An empty
        // array is kept too, and counts as fetched.
        Properties.Histories = histories;
        dialog.Open();
        list.Setup(histories.Select(history => new GachaHistoryEntry(history.item_entity, history.gacha_name, history.ExecutedAt)));
    }
}

public sealed class TownLimitedGachaHistoryProperties : Properties
{
    public LimitedGachaHistory[]? Histories { get; set; }
}
