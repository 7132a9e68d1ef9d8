/*
 * Once the exchange has ended, WebRoutine.MoveNext calls ProcessResponse, which deciphers the body
 * if need be and reads it as the response record or as an error object. The status decides which
 * of the two. An exception on the way is logged and becomes a ParseError, so that the waiting
 * routine gets a result.
 */
namespace Thandry.Services.Network;

/// <summary>Turns an answer into its response record and lets the record finish.</summary>
public sealed class WebInternalOrder<TRequest, TResponse>(TRequest request, string? deviceId) : WebRoutine(request)
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public TRequest Request { get; } = request;

    /// <summary>Set exactly when the result is a success.</summary>
    public TResponse? Response { get; private set; }

    protected override WebApiResult ProcessResponse(WebInternalResponse response)
    {
        (Response, ErrorResponse) = (default, null);
        try
        {
            // The time is passed on before the body is looked at, so an answer with an unreadable
            // body still reports it.
            if (ServerDateTime.ParseOrDefault(response.GetResponseHeader(HeaderNames.GameTime)) is var time && time != default)
                NetworkSupervisor.ResponseDateTimeOffset?.Invoke(time);
            return response.Payload is [] ? WebApiResult.ParseError : Parse(Decipher(response), response);
        }
        catch (Exception exception)
        {
            Log.Error($"【{typeof(TResponse).Name}】could not be read.", exception);
            return WebApiResult.ParseError;
        }
    }

    /// <summary>
    /// The id comes from the headers that were sent, because the request's own may have been reset
    /// since.
    /// </summary>
    byte[] Decipher(WebInternalResponse response) => response.ContentType == ContentType.OctetStream
        ? AesCbc.Decrypt(response.Payload, ResponseCipher.GenerateDecryptKey(Request.GetPath, deviceId, response.RequestId))
        : response.Payload;

    WebApiResult Parse(byte[] json, WebInternalResponse response)
    {
        // Needs two bytes at least: "{}" passes, while "{" alone or a line break after the last
        // brace does not.
        if (json is not [(byte)'{', .., (byte)'}'])
        {
            response.LogBrokenPayload(typeof(TResponse).Name, json, WireSettings.IsDeviceRoute(Request.GetPath));
            return WebApiResult.ParseError;
        }
        if (response.Result == WebApiResult.Success)
        {
            var record = RecordJson.Wire.Read<TResponse>(json);
            record.SetRequest(Request);
            record.OnFinishResponse();
            Broker.Default.Publish(new ResponseApiMessage(record.GetType()));
            // Assigned last, so that Response stays null if finishing the record throws.
            Response = record;
            return WebApiResult.Success;
        }
        if (response.Result == WebApiResult.MustErrorHandle)
            Broker.Default.Publish(new ResponseApiMessage(null));
        ErrorResponse = RecordJson.Wire.Read<ErrorResponse>(json);
        return response.Result;
    }
}
