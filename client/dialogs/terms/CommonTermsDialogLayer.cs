/*
 * Builds a scrolling text from marked lines and reports which button closed it. InitializeOnce
 * creates the text, so that OnLayerAppearOnce can fit the sheet to its height before opening. If a
 * tick is demanded, OnUpdate watches the scrolling and the box, and OnAnswer lets OK act only when
 * both are done. OnAnswer stores the answer in popProperties, and Leave sends it once the dialog
 * has closed.
 */
namespace Pellox.Common;

/// <summary>A long text that scrolls. It can insist on being read to the end. "# " begins its title, "## " a heading.</summary>
public sealed class CommonTermsDialogLayer : ViewLayer<TermsProperties>
{
    /// <summary>A short text gets a sheet that ends this far below it.</summary>
    const float SpaceBelowText = 16;

    public CommonUniqueDialog dialog = null!;
    public ScrollArea scrollRect = null!;
    [Prototype] public Text titleText = null!;
    [Prototype] public Text headingText = null!;
    [Prototype] public Text bodyText = null!;
    public CommonPushButton checkBoxButton = null!;

    bool isReadAllScroller;
    /// <summary>
    /// Stays null until a button is pressed.
    /// </summary>
    PopTermsDialogProperties? popProperties;

    bool IsConfirmed => isReadAllScroller && checkBoxButton.IsOn;

    protected override void InitializeOnce()
    {
        if (Properties.IsFrontTop)
            this.RaiseToFrontTop();
        dialog.OnClickButton.AddListener(OnAnswer);
        dialog.OnClosed.AddListener(Leave);
        checkBoxButton.LabelText = Properties.CheckBoxText ?? "";
        // The state follows whether a tick is demanded, not whether one has been given.
        Node.SetState("checked", Properties.IsEnabledCheckBoxButton);
        SetBodyText(Properties.Body ?? "");
    }

    protected override void OnLayerAppearOnce()
    {
        HideWallet(true);
        // A viewport of 600 over a text of 400 takes 600 - 400 - 16 = 184 off the sheet. For a
        // longer text the result is negative, and the height stays.
        dialog.Node.Rect.Height -= Math.Max(0, scrollRect.ViewportSize.Y - scrollRect.Content.Rect.Size.Y - SpaceBelowText);
        dialog.Open(new Parameters(LocalizationText.Get(Properties.DialogTitleLocalization), Properties.Buttons));
    }

    protected override void OnUpdate()
    {
        if (!Properties.IsEnabledCheckBoxButton || dialog.DialogState == DialogState.Closed)
            return;
        // Once true it stays true, so scrolling back up does not undo it. The end counts as
        // reached from 1 unit before it.
        isReadAllScroller |= scrollRect.Position.Y >= scrollRect.Range.Y - 1;
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, IsConfirmed);
        if (IsConfirmed)
            this.HideToast();
    }

    // A text for each paragraph, so that those that have scrolled out of sight are not drawn.
    void SetBodyText(string body)
    {
        foreach (var line in body.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            // "## Fees" gives the heading "Fees" and "# Terms" the title "Terms". Without the
            // space, as in "#Terms", the line is body text and keeps its sign.
            var (style, words) = line switch
            {
                ['#', '#', ' ', .. var heading] => (headingText, heading),
                ['#', ' ', .. var title] => (titleText, title),
                _ => (bodyText, line),
            };
            var text = style.Copy(scrollRect.Content);
            (text.Value, text.Align) = (words, Properties.EnableMessageAlignmentCenter ? Align.Center : Align.Left);
        }
    }

    void OnAnswer(ButtonType type)
    {
        var isOk = type == ButtonType.Normal1;
        // Stored before the branches, so that the answer is ready if DoubleCheckButtonAction
        // closes the dialog.
        popProperties = new() { ViewName = Properties.ViewName, ClickButtonType = isOk ? ViewButtonType.Primary : ViewButtonType.Back };
        if (!isOk || !Properties.IsEnabledCheckBoxButton)
            dialog.Close();
        else if (IsConfirmed)
            Properties.DoubleCheckButtonAction?.Invoke();
        else
            this.ShowLocalizedToast("TermsDialog-CheckToastText");
    }

    void Leave()
    {
        HideWallet(false);
        CloseView(popProperties);
    }

    /// <summary>
    /// Called with true on appearing and false on leaving. Both calls depend on the same property,
    /// so a bar that was not hidden here is not brought back either.
    /// </summary>
    void HideWallet(bool isHidden)
    {
        if (Properties.IsHideWalletBar)
            Broker.Default.Publish(new HideWalletBar(isHidden));
    }
}
