namespace Pellox.Town.Live.Gvg;

/// <summary>Subscriptions that last as long as their component, also while it is hidden.</summary>
static class GvgListening
{
    extension(Component listener)
    {
        public void OnVessa<T>(Action<T> handle) => GvgVessaMessageBroker.Current.Subscribe(handle).AddTo(listener);

        public void OnTown<T>(Action<T> handle) => TownBroker.Current.Subscribe(handle).AddTo(listener);

        /// <summary>Whenever the guilds or the lines of a site have changed.</summary>
        public void OnSiteChanged(Action<int> handle)
        {
            listener.OnVessa<VessaReceivedSuccessDeclareWarMessage>(message => handle(message.SiteId));
            listener.OnVessa<VessaReceivedUpdateSiteUnitsMessage>(message => handle(message.SiteId));
            listener.OnOwnerChanged(handle);
        }

        public void OnOwnerChanged(Action<int> handle)
        {
            listener.OnVessa<VessaReceivedChangeOwnerMessage>(message => handle(message.SiteId));
            listener.OnVessa<VessaReceivedFixedOwnerMessage>(message => handle(message.SiteId));
            listener.OnVessa<VessaReceivedResponseGetSiteOverviewMessage>(message => handle(message.SiteId));
        }
    }
}
