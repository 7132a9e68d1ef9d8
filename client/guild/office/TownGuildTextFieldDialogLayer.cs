/*
 * Takes a new invite message, guild message, guild name or fixed chat post, depending on the type
 * in Properties. InitializeOnce finds the matching DialogParameter, picks the one-line or
 * many-line field and fills it with the current text. Each edit runs Refresh, which updates the
 * counter and decides whether there is something to send. Execute picks the request for the type;
 * success ends in Stored for guild texts and in Posted for the chat.
 */
using Pellox.Common.Chat;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

/// <summary>Takes one of the guild's texts.</summary>
public sealed class TownGuildTextFieldDialogLayer : ViewLayer<TownGuildTextFieldDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text dialogBody = null!;
    public CommonTextField lineField = null!;
    public CommonTextField linesField = null!;
    public Text countText = null!;
    public List<DialogParameter> dialogParameters = [];

    /// <summary>
    /// Set first thing in InitializeOnce; InputText, Refresh and Execute all rely on it.
    /// </summary>
    CommonTextField textField = null!;
    bool hasNewText;

    string InputText => textField.InputText;

    protected override void InitializeOnce()
    {
        // First throws if the list has no entry for the type, so each type that is opened needs
        // one.
        var parameter = dialogParameters.First(entry => entry.type == Properties.TextFieldType);
        textField = parameter.hasLines ? linesField : lineField;
        textField.Node.SetActive(true);
        textField.InputField.CharacterLimit = parameter.inputMaxQuantity;
        // A chat post has no stored text and starts empty.
        textField.UpdateInputFieldText(parameter.type switch
        {
            GuildTextFieldType.ChangeInviteMessage => MyGuild.JoinSetting.invite_message,
            GuildTextFieldType.ChangeGuildMessage => MyGuild.Message,
            GuildTextFieldType.ChangeGuildName => MyGuild.Guild.name,
            _ => "",
        });
        // Attached after the stored text is filled in, so that filling can't count as an edit.
        textField.InputField.ValueChanged.AddListener(() => Refresh(isEdited: true));
        textField.InputField.ValueChanged.AddListener(this.HideToast);
        dialogBody.SetLocalizationKey(parameter.bodyLocalizationKey);
        dialog.OnAnswer(ButtonType.Normal1, Execute);
        this.OpenUntilClosed(dialog, Properties);
        dialog.SetTitle(LocalizationText.Get(parameter.titleLocalizationKey));
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.NameText = LocalizationText.Get(parameter.executeLocalizationKey);
        Refresh(isEdited: false);
    }

    void Refresh(bool isEdited)
    {
        countText.Format(InputText.Length, textField.InputField.CharacterLimit);
        // True after any edit that leaves more than white space. It doesn't compare with the
        // stored text: typing a letter and deleting it again still counts as new.
        hasNewText = isEdited && !string.IsNullOrWhiteSpace(InputText);
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.SetButtonInteractableColor(hasNewText);
    }

    void Execute()
    {
        // The button is only coloured as disabled, so a tap without new text arrives here and gets
        // a hint.
        if (!hasNewText)
        {
            this.ShowLocalizedToast("guild.write.first");
            return;
        }
        switch (Properties.TextFieldType)
        {
            case GuildTextFieldType.ChangeInviteMessage:
                this.Send(new GuildInviteMessageChangeRequest { invite_message = InputText }, _ => Stored());
                break;
            case GuildTextFieldType.ChangeGuildMessage:
                this.Send(new GuildGuildMessageChangeRequest { guild_message = InputText }, _ => Stored());
                break;
            case GuildTextFieldType.ChangeGuildName:
                this.Send(new GuildNameChangeRequest { name = InputText }, _ => Stored());
                break;
            case GuildTextFieldType.SendTweet:
                this.Send(new ChatPostMessageRequest(ChatTabType.Guild, isFixed: true, InputText, stampId: 0), _ => Posted());
                break;
        }
    }

    void Stored()
    {
        // The properties that opened the dialog also serve as its result, so the flag must be set
        // before the close.
        Properties.IsChangeText = true;
        dialog.Close();
    }

    /// <summary>
    /// A post changes none of the guild's stored texts, so the change flag isn't set.
    /// </summary>
    void Posted()
    {
        this.ShowLocalizedToast("TownGuildTextFieldDialogLayer-SuccessPostFixedMessage");
        dialog.Close();
    }

    public sealed class DialogParameter
    {
        public GuildTextFieldType type;
        public string titleLocalizationKey = "";
        public string bodyLocalizationKey = "";
        public string executeLocalizationKey = "dialog_button_decision";
        /// <summary>
        /// Becomes the field's character limit and the second number of the counter.
        /// </summary>
        public int inputMaxQuantity;
        public bool hasLines;
    }
}
