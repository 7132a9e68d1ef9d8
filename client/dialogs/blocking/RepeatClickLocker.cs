namespace Pellox.Common;

/// <summary>Keeps a button from acting for a while, so that pressing it again and again sends only one request.</summary>
public sealed class RepeatClickLocker : Component
{
    public const float IntervalSeconds = 3;

    readonly List<LockerHandle> lockers = [];

    public LockerHandle Lock(CommonPushButton? button, float intervalSeconds = IntervalSeconds)
    {
        // Callers keep their handles to ask them later, so none is used twice.
        var handle = new LockerHandle(button, Time.Scaled + intervalSeconds);
        button?.IsInteractable = false;
        lockers.Add(handle);
        return handle;
    }

    protected override void OnUpdate() => lockers.RemoveAll(static handle => handle.TryUnlock());

    public sealed class LockerHandle(CommonPushButton? button, double endTime)
    {
        Func<bool>? until;

        public bool IsLockClick { get; private set; } = true;

        /// <summary>It stays locked beyond its time until this holds.</summary>
        public LockerHandle Until(Func<bool> condition)
        {
            until = condition;
            return this;
        }

        internal bool TryUnlock()
        {
            if ((Time.Scaled < endTime && button is not { IsDestroyed: true }) || until?.Invoke() == false)
                return false;
            IsLockClick = false;
            button.OrNull()?.IsInteractable = true;
            return true;
        }
    }
}
