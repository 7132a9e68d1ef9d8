/*
 * Collects a report in a dialog and posts it through SlackApi. Open resets the form for an
 * optional attachment, and OnClickDialogButton notes whether to send and closes the dialog once
 * the input suffices. Posting starts from the dialog's closed event, not from the click, so isSend
 * carries the decision between the two. OnResponse then hides the loading indicator and shows the
 * result as a toast.
 */
using System.Text.Json.Nodes;

namespace Pellox.Development;

/// <summary>A report for the team chat: a message, the details of player and build, and a picture or another file.</summary>
public sealed class PostSlackDialog : Component
{
    const string TokenKey = "developer_chat_token";

    public Node root = null!;
    public CommonUniqueDialog dialog = null!;
    public CommonPushButtonGroup selectChannelButtonGroup = null!;
    public CommonTextField inputChannelField = null!;
    public CommonTextField inputMessageField = null!;
    public TextField tokenField = null!;
    public CommonPushButton userCheckBoxButton = null!;
    public CommonPushButton fileCheckBoxButton = null!;
    public CommonPushButton fileImageButton = null!;
    public CommonPushButton fileFullImageButton = null!;
    public Image fileImage = null!;
    public Image fileFullImage = null!;
    public Text fileName = null!;
    public Text missingText = null!;
    public Node loadingIndicator = null!;
    public UIToast? toast;

    UploadInfo? uploadInfo;
    bool isSend;

    /// <summary>
    /// The blank first line puts the details on a new line after the message, and the backticks
    /// make them a code block in the chat.
    /// </summary>
    static string PlayerDetailText => $"""

        ```Env: {Environment.Current.Name}
        WorldId: {WorldSettings.CurrentWorldId}
        PlayerName: {EntityRepository.Get<PlayerEntity>()?.Player.name}
        PlayerID: {PlayerEntity.PlayerId}
        ROM: {Short(Deployment.BuildRevision)}
        DLC: {Short(LaunchInformation.IndexVersion ?? "-")}```
        """;

    public void Open(UploadInfo? attachment)
    {
        uploadInfo = attachment;
        root.SetActive(true);
        fileCheckBoxButton.Node.SetActive(attachment is not null);
        // Setting the box raises no event here, so ShowThumbnail has to be called by hand below,
        // once the sprite is known.
        fileCheckBoxButton.SetStateOn(attachment is not null, isIgnoreEvent: true);
        userCheckBoxButton.SetStateOn(true, isIgnoreEvent: true);
        (fileName.Value, missingText.Value) = (attachment?.FileName ?? "", "");
        // An attachment of another type leaves the sprite null, which keeps the thumbnail hidden
        // while the file can still be sent.
        fileImage.Sprite = fileFullImage.Sprite =
            attachment?.MimeType.StartsWith("image", StringComparison.Ordinal) == true ? Sprite.FromEncoded(attachment.FileData) : null;
        // The stored secret, with the deployment's variable as the default.
        tokenField.SetSilently(Settings.GetSecret(TokenKey, Deployment.Variable("CHAT_TOKEN", "")));
        ShowThumbnail();
        dialog.Open();
    }

    protected override void OnCreated()
    {
        dialog.OnClickButton.AddListener(OnClickDialogButton);
        dialog.OnClosed.AddListener(OnClosedDialog);
        selectChannelButtonGroup.OnUpdateSelectButton.AddListener(OnSelectedChannel);
        tokenField.EditEnded.AddListener(() => Settings.SetSecret(TokenKey, tokenField.Value));
        fileCheckBoxButton.OnClickUp.AddListener(ShowThumbnail);
        // The full picture is itself a button: the thumbnail shows it, and a click on it hides it
        // again.
        fileImageButton.OnClickUp.AddListener(() => fileFullImageButton.Node.SetActive(true));
        fileFullImageButton.OnClickUp.AddListener(() => fileFullImageButton.Node.SetActive(false));
    }

    /// <summary>
    /// Cuts to nine characters; the Min keeps a shorter text such as "-" whole instead of throwing.
    /// </summary>
    static string Short(string revision) => revision[..Math.Min(9, revision.Length)];

    void ShowThumbnail() => fileImageButton.Node.SetActive(fileCheckBoxButton.IsOn && fileImage.Sprite is not null);

    void OnSelectedChannel(CommonPushButton button)
    {
        // The last button stands for a channel typed by hand, whose name is kept in the settings.
        // The others fill in their own label and clear the key.
        var key = button == selectChannelButtonGroup.Buttons[^1] ? PlayerPrefsKeys.PostManualChannelName : null;
        inputChannelField.SaveSettingsKey = key;
        inputChannelField.UpdateInputFieldText(key is null ? button.LabelText : Settings.GetString(key));
    }

    void OnClickDialogButton(ButtonType buttonType)
    {
        isSend = buttonType == ButtonType.Normal1;
        if (!isSend)
            return;
        // A report needs a file, the player details or a message, and also a token. If something
        // is missing, the dialog stays open with the reason shown.
        if (!fileCheckBoxButton.IsOn && !userCheckBoxButton.IsOn && inputMessageField.InputText is "")
            missingText.Value = LocalizationText.Get("dev.report.empty");
        else if (tokenField.Value is "")
            missingText.Value = LocalizationText.Get("dev.report.tokenless");
        else
            dialog.Close();
    }

    void OnClosedDialog()
    {
        root.SetActive(false);
        fileImage.Sprite = fileFullImage.Sprite = null;
        if (isSend)
            Send();
    }

    void Send()
    {
        loadingIndicator.SetActive(true);
        var chat = new SlackApi(tokenField.Value, inputChannelField.InputText);
        var text = inputMessageField.InputText + (userCheckBoxButton.IsOn ? PlayerDetailText : "");
        // An unticked box leaves the attachment out even though it is still held.
        if (uploadInfo is { } file && fileCheckBoxButton.IsOn)
            chat.PostFile(text, file.FileName, file.FileData, file.MimeType, OnResponse);
        else
            chat.PostSimply(text, OnResponse);
    }

    void OnResponse(byte[]? answer)
    {
        loadingIndicator.SetActive(false);
        var key = answer is null ? "dev.report.failed" : "dev.report.posted";
        // The link comes from the answer's "file" object, as in {"file":{"permalink":"..."}}. An
        // answer without one, or a failure, gives null, and the toast then has no click action.
        var link = answer is null ? null : (JsonNode.Parse(answer)?["file"] as JsonObject)?["permalink"]?.ToString();
        toast?.Publish(LocalizationText.Get(key), LocalizationText.Get($"{key}.text"), link is null ? null : () => Addresses.Open(link));
    }

    public sealed record UploadInfo(string FileName, byte[] FileData, string MimeType);
}
