/*
 * Sets the stored Harmonies beside those of the edited deck and sends the edit off when it is
 * confirmed. The update's callback fills the answer and closes the dialog. OnClosed then goes back
 * to the chorus with that answer, or, if nothing was stored, one view back with the edit still in
 * the deck.
 */
namespace Korvane.Town.Member.LinkSkill;

/// <summary>The Harmonies before and after a change of the chorus. Confirming stores it.</summary>
public sealed class TownMemberChangeLinkSkillConfirmDialogLayer : ViewLayer<MemberChangeLinkSkillConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ActiveLinkSkillScroll beforeScroll = null!;
    public ActiveLinkSkillScroll afterScroll = null!;

    readonly PopChangeLinkSkillConfirmProperties answer = new();

    protected override void OnLayerAppearOnce()
    {
        var deck = Properties.LinkUnitDeck!;
        beforeScroll.Setup(deck.SavedActiveLinkSkills);
        afterScroll.Setup(deck.ActiveLinkSkills, deck.SavedActiveLinkSkills);
        // Both lists open sheets at the new level, so a Harmony lost by the change opens with
        // level 0.
        this.OpenDetailsOfLinkSkills(() => deck.ActiveLinkSkills);
        dialog.OnAnswer(ButtonType.Normal1, () => deck.RequestUpdate(_ => OnStored()));
        dialog.OnClosed.AddListener(OnClosed);
        dialog.Open();
    }

    /// <summary>
    /// The callback can come after the layer is destroyed, when there is no dialog left to close.
    /// </summary>
    void OnStored()
    {
        if (IsDestroyed)
            return;
        (answer.IsChange, answer.SelectedPlayerSubUnitId) = (true, Properties.SelectedPlayerSubUnitId);
        dialog.Close();
    }

    void OnClosed()
    {
        if (answer.IsChange)
            ViewDirector.PopTo("TownMemberLinkSkill", includes: false, answer);
        else
            CloseView();
    }
}
