/*
 * Edits whether joining needs consent and the minimum power asked for. The fields start from the
 * guild's current terms, and Execute sends a request only if one of the two differs.
 */
namespace Korvane.Town.Guild;

public sealed class TownGuildTermsDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public CommonTextField inputField = null!;
    public CommonPushButton approveRadioButton = null!;

    /// <summary>
    /// This object is handed over when the dialog opens, before the outcome is known. Execute
    /// therefore marks this same instance instead of making a new one.
    /// </summary>
    readonly PopGuildTermsDialogProperties popProperties = new();

    static GuildGuildJoinSetting Terms => GuildUtility.MyGuild.JoinSetting;

    protected override void InitializeOnce()
    {
        inputField.UpdateInputFieldText($"{Terms.min_deck_total_battle_point}");
        inputField.InputField.EditEnded.AddListener(() => GuildUtility.ReadPresence(inputField));
        approveRadioButton.SetStateOn(Terms.is_request_required);
        dialog.OnAnswer(ButtonType.Normal1, Execute);
        this.OpenUntilClosed(dialog, popProperties);
    }

    void Execute()
    {
        // The field is read afresh, so the value doesn't depend on the edit having ended before
        // the tap.
        var (asksFirst, presence) = (approveRadioButton.IsOn, GuildUtility.ReadPresence(inputField));
        if (asksFirst == Terms.is_request_required && presence == Terms.min_deck_total_battle_point)
        {
            dialog.Close();
            return;
        }
        var request = new GuildJoinRequestSettingsChangeRequest { is_request_required = asksFirst, min_deck_total_battle_point = presence };
        this.Send(request, _ =>
        {
            popProperties.IsChange = true;
            dialog.Close();
        });
    }
}
