/*
 * Small components that each show or log one behaviour: hiding a node, playing a timeline,
 * reporting button events or following a drag. They do not depend on one another. Each works on
 * the nodes in its public fields, which have to be filled in before its hooks or methods run.
 */
namespace Pellox.Development;

/// <summary>Hides an effect that a layout shows for its author's sake.</summary>
public sealed class SampleEffectOff : Component
{
    public Node effect = null!;

    protected override void OnCreated() => effect.SetActive(false);
}

/// <summary>Goes when its particles have.</summary>
public sealed class SampleParticleAlive : Component
{
    public Particles particle = null!;

    protected override void OnUpdate() => Node.SetActive(particle.HasLife);
}

public sealed class SampleTimelinePlay : Component
{
    public Timeline playableDirector = null!;

    public void Play()
    {
        // Rewinding first makes a second call start from the beginning, even if the timeline is
        // halfway through or at its end.
        playableDirector.Time = 0;
        playableDirector.Play();
    }
}

/// <summary>A performer's entrance, with at most one badge for what is new about them.</summary>
public sealed class SampleEffMemberGetOverTrial : Component
{
    public Timeline playableDirector = null!;
    public Node newSkillsPassive = null!;
    public Node newSkillActive = null!;
    public Node newTalentType = null!;
    public Node newTalentSkill = null!;
    public Node newEquipment = null!;

    public void PlayNormal() => PlayTimeline(null);

    public void PlaySkillPassive() => PlayTimeline(newSkillsPassive);

    public void PlaySkillActive() => PlayTimeline(newSkillActive);

    public void PlayTalentType() => PlayTimeline(newTalentType);

    public void PlayTalentSkill() => PlayTimeline(newTalentSkill);

    public void PlayEquipment() => PlayTimeline(newEquipment);

    /// <summary>
    /// Sets all five badges on each call, so the one from an earlier call goes off. Null equals
    /// none of them, which is how PlayNormal shows no badge.
    /// </summary>
    void PlayTimeline(Node? shown)
    {
        foreach (var badge in (Node[])[newSkillsPassive, newSkillActive, newTalentType, newTalentSkill, newEquipment])
            badge.SetActive(badge == shown);
        playableDirector.Time = 0;
        playableDirector.Play();
    }
}

/// <summary>Logs what the group beside it reports.</summary>
public sealed class TestCommonPushButtonGroupLayer : Component
{
    public CommonPushButtonGroup buttonGroup = null!;

    protected override void OnCreated()
    {
        buttonGroup.OnUpdateSelectButton.AddListener(button => Log.Info($"OnUpdateSelectButton:{button.Node.Name}"));
        // The index counts from 0 and the log from 1, so the first button is logged as Button1.
        // AddTo ties each subscription to this component.
        foreach (var (index, button) in buttonGroup.Buttons.Index())
        {
            button.OnIsInteractableChangedAsObservable()
                .Subscribe(_ => Log.Info($"OnButtonIsInteractableChanged : Button{index + 1}({button.IsInteractable})")).AddTo(this);
        }
    }
}

/// <summary>Follows a drag, but stays on the screen.</summary>
public sealed class TestDemoViewUIDrag : Component, IDragHandler
{
    /// <summary>
    /// Half the screen, because canvas positions are measured from its centre: at a width of 1920,
    /// x may run from -960 to 960. Both parts must be zero or more, as the negated value serves as
    /// the lower bound.
    /// </summary>
    public Vector2 LimitPosition { get; set; } = Display.Size / 2;

    public void OnDrag(Pointer pointer) => Node.Rect.CanvasPosition = Vector2.Clamp(pointer.Position, -LimitPosition, LimitPosition);
}
