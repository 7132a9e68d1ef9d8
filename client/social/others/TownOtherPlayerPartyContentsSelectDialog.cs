namespace Korvane.Town.OtherPlayer.Party;

/// <summary>Chooses which of somebody's casts to look at. Unless another is confirmed, it answers with the mode it was given.</summary>
public sealed class TownOtherPlayerPartyContentsSelectDialog : ViewLayer<TownOtherPlayerPartyContentsSelectProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButtonGroup buttonGroup = null!;

    /// <summary>In the order of the buttons.</summary>
    public List<GameMode> gameModes = [];

    protected override void OnLayerAppearOnce()
    {
        var answer = new PopTownOtherPlayerPartyContentsSelectProperties { GameMode = Properties.GameMode };
        buttonGroup.SelectedIndex(gameModes.IndexOf(answer.GameMode));
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            if (buttonGroup.SelectButton is { } chosen)
                answer.GameMode = gameModes[chosen.Index];
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
