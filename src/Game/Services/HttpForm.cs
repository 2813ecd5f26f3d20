using System;
using form;
using zorva.framework.form;
using zorva.vessa.ui;
using Frame = zorva.framework.system.form;

namespace system.form;

/// <summary>Has the player wait for a server, like the framework's form, and tells of a failure in one of the game's windows.</summary>
/// <param name="connectMethod">What the thread does; may be null.</param>
/// <param name="resultMethod">Hears of the end on the main thread; may be null.</param>
public class HttpForm(HttpForm.HttpMethod connectMethod, HttpForm.HttpMethod resultMethod) : MyFormBase(FormStyles.Dialog, FORMID_HTTP)
{
	public const int FORMID_HTTP = Frame.HttpForm.FORMID_HTTP;

	private HttpMethod connectMethod_ = connectMethod;
	private HttpMethod resultMethod_ = resultMethod;
	private ResultData resultData_;

	/// <summary>Null before it was started, and once its result was told.</summary>
	private Frame.HttpWorker worker_;

	public delegate void HttpMethod(HttpForm form, ResultData data);

	/// <summary>Is the player told of a failure, and not <see cref="SetResultMethod"/>'s?</summary>
	public bool ProcessError { get; set; } = true;

	[Obsolete("Nothing in the game calls this.")]
	public void SetConnectMethod(HttpMethod method) => connectMethod_ = method;

	[Obsolete("Nothing in the game calls this.")]
	public void SetResultMethod(HttpMethod method) => resultMethod_ = method;

	public override bool Init()
	{
		base.Init();
		resultData_ = new ResultData();
		worker_ = new Frame.HttpWorker(() => connectMethod_?.Invoke(this, resultData_), resultData_);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (worker_?.IsDone == true)
			Report();
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (worker_ != null)
			Frame.HttpForm.DrawConnect(g);
	}

	public override string ToString() => nameof(HttpForm);

	private void Report()
	{
		worker_ = null;
		Pop();
		if (!resultData_.Succeed && ProcessError)
			Push(resultData_.Error);
		else
			resultMethod_?.Invoke(this, resultData_);
	}

	/// <inheritdoc/>
	public sealed class ResultData : Frame.HttpForm.ResultData;
}
