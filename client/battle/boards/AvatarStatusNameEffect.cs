namespace Korvane.Town.Battle;

/// <summary>The name of a new state, sliding past its bearer. It holds the state "debuff" or "special" for those kinds.</summary>
public sealed class AvatarStatusNameEffect : TimedEffect
{
    public Text nameText = null!;

    public enum Type { Buff, Debuff, Special }

    public bool IsPlayingAnimation => Node.ActiveSelf;

    public void Play(Type type, string stateName)
    {
        nameText.Value = stateName;
        Node.SetState("debuff", type == Type.Debuff);
        Node.SetState("special", type == Type.Special);
        Begin();
    }
}
