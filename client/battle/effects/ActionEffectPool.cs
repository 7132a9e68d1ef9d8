namespace Korvane.Town.Battle;

/// <summary>Hands out copies of the effect below it. It grows to the most that were ever showing at once.</summary>
public class ActionEffectPool : Component
{
    [Below, Prototype] public ActionEffectBase effectBasePrototype = null!;

    readonly Stack<ActionEffectBase> pool = [];
    readonly List<ActionEffectBase> effectList = [];

    /// <summary>The caller plays it.</summary>
    public T Spawn<T>() where T : ActionEffectBase
    {
        var effect = pool.TryPop(out var spare) ? spare : effectBasePrototype.Copy(Node);
        effect.Node.SetAsLastSibling();
        effectList.Add(effect);
        return (T)effect;
    }

    public void DespawnAll()
    {
        while (effectList is [.., var last])
            Despawn(last);
    }

    protected override void OnCreated() =>
        Broker.Default.Subscribe<ActionEffectComplete>(message => Despawn(message.EffectBase)).AddTo(this);

    protected override void OnDisabled() => DespawnAll();

    void Despawn(ActionEffectBase effect)
    {
        if (!effectList.Remove(effect))
            return;
        effect.Stop();
        effect.Target = null;
        pool.Push(effect);
    }
}

public sealed class UnitStateEffectPool : ActionEffectPool
{
    /// <summary>The kinds of state that look like this.</summary>
    public BattleUnitStatePlayEffectType[] effectTypes = [];
}
