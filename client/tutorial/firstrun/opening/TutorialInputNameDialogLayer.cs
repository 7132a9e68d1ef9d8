using Pellox.Town.Home;

namespace Korvane.Tutorial;

public sealed class TutorialInputNameProperties : Properties
{
    public const string ViewName = "TutorialInputNameDialog";

    /// <summary>The sign-up has refused the name.</summary>
    public bool IsFromSignup { get => Get<bool>("IsFromSignupKey"); set => Set("IsFromSignupKey", value); }

    public bool IsSelectedSkipTutorial { get => Get<bool>("IsSelectedSkipTutorialKey"); set => Set("IsSelectedSkipTutorialKey", value); }
}

/// <summary>The ferryman asks for a name. It holds the state "refused" when he has to ask again.</summary>
public sealed class TutorialInputNameDialogLayer : ViewLayer<TutorialInputNameProperties>
{
    const string OptionViewName = "TownHomeMenuOption";

    public CommonUniqueDialog dialog = null!;
    public TextField textField = null!;
    public CommonPushButton enterButton = null!;
    public int inputMaxQuantity = 16;
    public string bgmCue = "story";

    readonly Holders checking = new();

    static TutorialManager Tutorial => TutorialManager.Current;

    bool HasName => !string.IsNullOrWhiteSpace(textField.Value);

    /// <summary>Never between the halves of a surrogate pair.</summary>
    public static string Cut(string text, int length) =>
        text.Length <= length ? text : text[..(char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];

    protected override void OnLayerAppearOnce()
    {
        // Only the settings bring it back, and the name has been given by then.
        if (IsRestoredView)
            return;

        textField.ValueChanged.AddListener(() => enterButton.SetColor(HasName));
        textField.ValueChanged.AddListener(this.HideToast);
        textField.EditEnded.AddListener(() => Show(textField.Value));
        textField.Submitted.AddListener(RequestCheck);
        Show(Tutorial.CurrentTutorialPlayerName ?? "");

        Node.SetState("refused", Properties.IsFromSignup);
        if (Properties.IsFromSignup)
            ComponentLocator.Get<CommonOverlayObjects>().ManualRising();
        else if (!Properties.IsSelectedSkipTutorial)
            BeginFirstDay();

        dialog.IsDisableBgButton = true;
        dialog.OnAnswer(ButtonType.Normal1, RequestCheck);
        dialog.OnClosed.AddListener(OnNamed);
        dialog.Open();
    }

    // There is nothing else to write in, so the keyboard comes back from wherever Esc, a click or a notice has sent it. A click has to be
    // over, or an input method would not notice that its words have been taken.
    protected override void OnUpdate()
    {
        if (Input.Focus is null && !checking.Any && !Input.Primary.IsDown && dialog.DialogState == DialogState.Opened
            && View is { IsTopView: true } && ViewDirector.IsIdle)
            textField.Focus();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (viewName != OptionViewName)
            return;

        Tutorial.SetStep(TutorialStepType.OpeningMovie);
        ViewDirector.Replace("TutorialStepMoviePlayer");
    }

    void BeginFirstDay()
    {
        Tutorial.SetStep(TutorialStepType.InputName);
        SoundManager.Current.PlayBGMFromResource(bgmCue);
        AttributionEventTracker.SendEvent(EventStatus.TutorialStart);
    }

    void Show(string name)
    {
        textField.Value = Cut(name, inputMaxQuantity);
        enterButton.SetColor(HasName);
    }

    void RequestCheck()
    {
        Show(textField.Value);
        if (!HasName)
            this.ShowLocalizedToast("firstday.name.missing");
        else if (!checking.Any)
        {
            // What is written until the answer comes would be seen, and not be part of the name.
            Input.Focus = null;
            this.Send(new PlayerUnsignedNameCheckRequest { name = textField.Value }, response =>
            {
                Tutorial.CurrentTutorialPlayerName = response.name;
                dialog.Close();
            }).Holding(checking.Hold(this));
        }
    }

    void OnNamed()
    {
        if (Properties.IsSelectedSkipTutorial)
            Tutorial.SendPassingPointLog(TutorialLogPassingPointType.SelectSkip);
        if (Properties.IsSelectedSkipTutorial || Properties.IsFromSignup)
        {
            BootstrapDirector.AfterTutorialReboot();
            return;
        }

        Tutorial.SetStep(TutorialStepType.Option);
        ViewDirector.Push(OptionViewName, new MenuOptionProperties
        {
            FirstSelectTab = MenuOptionTabType.Sound,
            HideTabs = [MenuOptionTabType.Region, MenuOptionTabType.Download, MenuOptionTabType.Notifications],
            OnOpened = () => RoutineRunner.Run(TutorialViews.Show(TutorialDialogType.Option), this),
        });
    }
}
