/*
 * Runs a story scene as a view, from loading through playback to the restored music and menu. Play
 * starts a routine that loads the assets and hands them to the engine; from then on engine events,
 * broker messages and input drive the scene. Skipping, a failed load and the engine's end all just
 * set isOver, and OnUpdate closes the view once it is on top. Leave is the common way out and
 * undoes what the scene did to sound and menu.
 */
using Korvane.Tutorial;

namespace Pellox.Scenario;

/// <summary>Plays one story scene and leaves at its end. It can be skipped from its first frame, while it is still loading.</summary>
public sealed class ScenarioLayer : ViewLayer<ScenarioProperties>
{
    const string SkipAdvDialogName = "Skip";
    const string SkipMovieDialogName = "SkipMovie";

    public StoryEngine engine = null!;
    public CustomScenarioMainGame scenarioMain = null!;
    public ScenarioMovie movie = null!;
    public ClickArea fullScreenTap = null!;
    public Node loadingObject = null!;

    /// <summary>A Japanese letter says about twice as much.</summary>
    public float japaneseLettersPerSecond = 30;

    /// <summary>
    /// Set from the start of loading until Leave, so null also tells that the scene has been left.
    /// </summary>
    SoundManagerSystem? sound;
    AdvCommandPlayMovie? movieCommand;
    AdvCommandPushScreen? pushScreenCommand;
    /// <summary>
    /// Number of the next movie, counted up as movies start. The label PlayMovie2 therefore has to
    /// lead to the second movie that plays.
    /// </summary>
    int playMovieLabelIndex = 1;
    bool isOver;

    public override bool IsPlayback => true;

    /// <summary>Where a skip lands: the movies of a scene are not passed over unseen.</summary>
    string PlayMovieScenarioLabel => $"PlayMovie{playMovieLabelIndex}";

    /// <summary>
    /// False while a dialog or another screen covers the scene or the director is busy, which holds
    /// back the back key and everything in OnUpdate.
    /// </summary>
    bool IsOnTop => View is { IsTopView: true } && ViewDirector.IsIdle;

    /// <summary>Clears the stage, and begins that scene in place of the one that is playing.</summary>
    public void Replay(string fileName, LanguageType language)
    {
        // The old scene's sounds are ended before Play puts a new SoundManagerSystem in the field;
        // afterwards nothing here would refer to the old one.
        engine.Clear();
        sound?.Leave();
        (isOver, playMovieLabelIndex) = (false, 1);
        Play(fileName, language);
    }

    protected override void InitializeOnce()
    {
        // Under them the pages would turn unseen.
        this.SuppressRankUp();
        this.SuppressResumeResult();
        engine.CommandFinished += () => Broker.Default.Publish(new AdvEndCommand());
        engine.Ended += () => isOver = true;
        fullScreenTap.OnClick.AddListener(OnTap);
        scenarioMain.skipButton.OnClickUp.AddListener(OnSkip);
        Broker.Default.Subscribe<AdvCommandPlayMovie>(PlayMovie).AddTo(this);
        Broker.Default.Subscribe<EndMovieMessage>(_ => EndMovie()).AddTo(this);
        Broker.Default.Subscribe<AdvCommandPushScreen>(PushScreen).AddTo(this);
        Broker.Default.Receive<BackButtonMessage>().Where(_ => IsOnTop).Subscribe(_ => OnBackKey()).AddTo(this);
    }

    protected override void OnLayerAppearOnce() => Play(Properties.FileName ?? "", Locale.Current.Language);

    protected override void OnLayerAppear()
    {
        engine.Enabled = true;
        Broker.Default.Publish(new GlobalMenuActiveMessage(false));
    }

    protected override void OnLayerDisappear() => engine.Enabled = false;

    protected override void OnLayerExit() => Leave();

    // A link or an error can take the view off the stack while it is covered, and then it hears of no exit.
    protected override void OnDestroyed() => Leave();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Cancelling changes nothing, and the scene continues where it stood.
        if (properties is not PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } answer)
            return;
        if (answer.ViewName == SkipMovieDialogName)
            movie.SendFinish();
        else if (answer.ViewName == SkipAdvDialogName)
            Skip();
    }

    protected override void OnUpdate()
    {
        if (!IsOnTop)
            return;
        // Also where the link was broken and opened nothing.
        pushScreenCommand?.Next();
        pushScreenCommand = null;
        // Checked here rather than closed at the event, because the end can come while another
        // view lies on top.
        if (isOver)
            CloseView();
        // A movie leads on by itself, and neither key could answer whether to skip it.
        else if (!movie.IsMoviePlaying && engine.Status != StoryStatus.Backlog
            && (Input.WasPressed(Key.Space) || Input.WasPressed(Key.Enter)))
            OnNextKey();
    }

    void Play(string fileName, LanguageType language) => RoutineRunner.Run(LoadAndPlayScenario(fileName, language), this);

    IEnumerator LoadAndPlayScenario(string fileName, LanguageType language)
    {
        // Created before the wait, so that leaving during the load finds something to leave and
        // sets it to null, which the check after the load relies on.
        sound = new SoundManagerSystem(ScenarioHelper.VoiceSheetOf(fileName));
        var assets = new ScenarioAssets();
        yield return assets.Load(fileName, language.ToResourceSuffix());
        loadingObject.SetActive(false);
        // A skip during the load has set isOver, and leaving has cleared sound. In either case the
        // finished load must not start the engine.
        if (isOver || sound is null)
            yield break;
        if (assets.Scenario is not { } scenario)
        {
            this.ShowLocalizedToast("story.failed");
            // Lets the next OnUpdate on top close the view, as after a normal end.
            isOver = true;
            yield break;
        }
        if (language == LanguageType.japanese)
            engine.window.lettersPerSecond = japaneseLettersPerSecond;
        var playerName = Properties.IsTutorial ? TutorialManager.Current.CurrentTutorialPlayerName : null;
        engine.Parameters[ScenarioHelper.PlayerNameParam] = playerName ?? LocalizationText.Get("story.player");
        // The button is coloured by whether a skip is allowed; OnSkip does the actual refusing.
        scenarioMain.skipButton.SetColor(!scenario.HasChoices);
        engine.Play(scenario, assets, sound);
    }

    void Leave()
    {
        // Both OnLayerExit and OnDestroyed can call this for the same scene. The second call stops
        // here, so the end message and the menu message go out once.
        if (sound is null)
            return;
        sound.Leave();
        sound = null;
        Broker.Default.Publish(new AdvScenarioEndMessage());
        Broker.Default.Publish(new GlobalMenuActiveMessage(true));
    }

    void OnTap()
    {
        // Comes first, since a movie also sets HideMessageWindow, and a tap would otherwise bring
        // the window back over it.
        if (movie.IsMoviePlaying)
        {
            AskToSkip(SkipMovieDialogName, "story.skip_movie");
            return;
        }
        // Published even if the tap only brings the window back, so a title card can be skipped in
        // both cases.
        Broker.Default.Publish(new AdvTapped());
        if (engine.Status == StoryStatus.HideMessageWindow)
            engine.Status = StoryStatus.Default;
        else
            engine.Tap();
    }

    void OnNextKey()
    {
        // The list pattern matches exactly one open choice. With two or more the key picks none
        // and acts as a tap.
        if (engine is { Status: StoryStatus.Default, Choices.Open: [var only] })
            engine.Choices.Select(only);
        else
            OnTap();
    }

    void OnBackKey()
    {
        if (engine.Status == StoryStatus.HideMessageWindow)
            OnTap();
        else
            scenarioMain.OnBackKey();
    }

    void OnSkip()
    {
        // While loading there may be no scenario yet; the pattern then fails and the skip is
        // offered.
        if (engine.Scenario is { HasChoices: true })
            this.ShowLocalizedToast("story.skip_refused");
        else
            AskToSkip(SkipAdvDialogName, "story.skip_scene");
    }

    void AskToSkip(string dialogName, string messageKey)
    {
        scenarioMain.ResetMenuButton();
        // Holds the scene still behind the dialog. OnLayerAppear switches the engine on again.
        engine.Enabled = false;
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = dialogName,
            Icon = "film",
            Title = LocalizationText.Get("story.skip"),
            Message = LocalizationText.Get(messageKey),
            BackButton = LocalizationText.Get("dialog_button_cancel"),
            PrimaryButton = LocalizationText.Get("story.skip"),
        });
    }

    void Skip()
    {
        // With labels PlayMovie1 and PlayMovie2, a skip at the start jumps to the first. Once that
        // movie has started the index is 2, so the next skip jumps to the second, and a skip after
        // that ends the scene. Without a scenario the comparison with true fails, and the scene
        // ends as well.
        if (engine.Scenario?.HasLabel(PlayMovieScenarioLabel) == true)
        {
            Broker.Default.Publish(new FadeOutAllMessage());
            sound?.Silence();
            engine.JumpTo(PlayMovieScenarioLabel);
            return;
        }
        engine.End();
        isOver = true;
    }

    void PlayMovie(AdvCommandPlayMovie command)
    {
        movieCommand = command;
        // Raised at the start of the movie, so that a later skip looks for the following one and
        // doesn't return to this.
        playMovieLabelIndex++;
        engine.ClearPage();
        engine.Status = StoryStatus.HideMessageWindow;
        movie.PlayMovie(command.MoviePath);
    }

    void EndMovie()
    {
        // The command holds the scene until Next is called, however the movie ended.
        movieCommand?.Next();
        (movieCommand, engine.Status) = (null, StoryStatus.Default);
    }

    void PushScreen(AdvCommandPushScreen command)
    {
        // Kept until OnUpdate finds this view on top again and calls Next, so a waiting command
        // holds the scene while the other screen is open.
        pushScreenCommand = command;
        scenarioMain.ResetMenuButton();
        ViewDirector.Go(command.Url);
    }
}
